// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two opposed arrows; the lower is the upper turned half round about 9,9, so the tip
 * 2.94,5.5 becomes 15.06,12.5.
 */
export const ChangeDirectionFill18Icon = createIcon('ChangeDirectionFill18Icon', 18, 18, 'M6.47 9.03L3.47 6.03L2.94 5.5L3.47 4.97L6.47 1.97A.75 .75 0 0 1 7.53 3.03L5.81 4.75H14A.75 .75 0 0 1 14 6.25H5.81L7.53 7.97A.75 .75 0 0 1 6.47 9.03ZM11.53 8.97L14.53 11.97L15.06 12.5L14.53 13.03L11.53 16.03A.75 .75 0 0 1 10.47 14.97L12.19 13.25H4A.75 .75 0 0 1 4 11.75H12.19L10.47 10.03A.75 .75 0 0 1 11.53 8.97Z');
