// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftFill18Icon = createIcon('ArrowLeftFill18Icon', 18, 18, 'M2.97 8.47L2.44 9L2.97 9.53L6.47 13.03A.75 .75 0 0 0 7.53 11.97L5.31 9.75H14.5A.75 .75 0 0 0 14.5 8.25H5.31L7.53 6.03A.75 .75 0 0 0 6.47 4.97L2.97 8.47Z');
