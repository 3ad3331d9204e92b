// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractOutline18Icon = createIcon('SubtractOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM6 8.5A.5 .5 0 0 0 6 9.5H12A.5 .5 0 0 0 12 8.5H6Z');
