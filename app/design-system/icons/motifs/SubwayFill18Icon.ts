// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayFill18Icon = createIcon('SubwayFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM5.5 6.5A.5 .5 0 0 1 6 6H12A.5 .5 0 0 1 12 7H9.5V12.5A.5 .5 0 0 1 8.5 12.5V7H6A.5 .5 0 0 1 5.5 6.5Z');
