// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The backrest is 2.5 units wide here (x 7.5 to 10), against one unit in the 18 and 24 sizes;
 * still a single contour.
 */
export const SeatFill30Icon = createIcon('SeatFill30Icon', 30, 30, 'M7.5 5A1 1 0 0 1 8.5 4H8.75A1.25 1.25 0 0 1 10 5.25V10L11.85 15H19A.5 .5 0 0 1 19 16H12.22L12.77 17.5H22.05A.4 .4 0 0 1 22.45 17.94L22.15 20.67A1.5 1.5 0 0 1 20.66 22H18V25H22.5A.5 .5 0 0 1 22.5 26H12.5A.5 .5 0 0 1 12.5 25H17V22H12.46A.75 .75 0 0 1 11.76 21.51L7.5 10V5Z');
