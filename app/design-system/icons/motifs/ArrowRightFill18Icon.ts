// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightFill18Icon = createIcon('ArrowRightFill18Icon', 18, 18, 'M15.03 8.47L15.56 9L15.03 9.53L11.53 13.03A.75 .75 0 0 1 10.47 11.97L12.69 9.75H3.5A.75 .75 0 0 1 3.5 8.25H12.69L10.47 6.03A.75 .75 0 0 1 11.53 4.97L15.03 8.47Z');
