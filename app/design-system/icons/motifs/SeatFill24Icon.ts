// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * One unbroken contour traces backrest, armrest, cushion, post and foot, so moving a point
 * reshapes its neighbour; armrest and cushion stand 1.5 units apart.
 */
export const SeatFill24Icon = createIcon('SeatFill24Icon', 24, 24, 'M6 3.5A.5 .5 0 0 1 7 3.5V8L8.3 11.5H15A.5 .5 0 0 1 15 12.5H8.66L9.22 14H17.54A.4 .4 0 0 1 17.93 14.46L17.68 16.21A1.5 1.5 0 0 1 16.2 17.5H14V20H17.5A.5 .5 0 0 1 17.5 21H9.5A.5 .5 0 0 1 9.5 20H13V17.5H10.04A.75 .75 0 0 1 9.33 17.01L7.6 12.33A.5 .5 0 0 1 7.48 12L6 8V3.5Z');
