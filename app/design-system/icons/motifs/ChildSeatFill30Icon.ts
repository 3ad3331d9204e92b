// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid seat over a frame whose post, x 15.5 to 16.5, joins the crossbar to the foot. The
 * gap is 1.5 units here: the seat ends at y 17.5 and the bar starts at 19.
 */
export const ChildSeatFill30Icon = createIcon('ChildSeatFill30Icon', 30, 30, 'M8.41 4.29A.67 .67 0 0 0 8.33 4.9L12.83 17.06A.67 .67 0 0 0 13.45 17.5H21.83A.67 .67 0 0 0 22.5 16.83V13.78A1.67 1.67 0 0 0 20.58 12.13L15.94 12.85A.5 .5 0 0 1 15.4 12.53L14.23 9.37A.67 .67 0 0 1 14.36 8.7L15.02 7.96A1.33 1.33 0 0 0 15.29 6.64L14.84 5.35A2 2 0 0 0 12.95 4H8.96A.67 .67 0 0 0 8.41 4.29ZM6.97 5.63L11.84 19H21.5A.5 .5 0 0 1 21.5 20H16.5V25H20.38A.5 .5 0 0 1 20.38 26H11.63A.5 .5 0 0 1 11.63 25H15.5V20H11.14L6.03 5.97A.5 .5 0 0 1 6.97 5.63Z');
