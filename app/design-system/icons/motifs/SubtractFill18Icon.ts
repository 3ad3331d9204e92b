// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractFill18Icon = createIcon('SubtractFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM6 8.5A.5 .5 0 0 0 6 9.5H12A.5 .5 0 0 0 12 8.5H6Z');
