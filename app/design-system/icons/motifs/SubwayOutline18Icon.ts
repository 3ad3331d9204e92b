// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayOutline18Icon = createIcon('SubwayOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5.5 6.5A.5 .5 0 0 1 6 6H12A.5 .5 0 0 1 12 7H9.5V12.5A.5 .5 0 0 1 8.5 12.5V7H6A.5 .5 0 0 1 5.5 6.5Z');
