// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a seated person; after the head, one contour runs along the seat, round the sitter and
 * back by the post, so points must keep their order.
 */
export const CapacitySeatFill24Icon = createIcon('CapacitySeatFill24Icon', 24, 24, 'M9 2.5A2 2 0 0 0 9 6.5A2 2 0 0 0 9 2.5ZM5.5 4.5V7.91L8.63 16.5H14.5V15.97L14.2 15H9.8A1.5 1.5 0 0 1 8.39 14.01L6.66 9.26A1.5 1.5 0 0 1 9.48 8.24L10.85 12H15.3A1.5 1.5 0 0 1 16.73 13.05L19.22 21H16.07L14.95 17.4Q14.74 17.5 14.5 17.5H11.5V20H14A.5 .5 0 0 1 14 21H8A.5 .5 0 0 1 8 20H10.5V17.5H8.28A.5 .5 0 0 1 7.81 17.17L4.53 8.17A.5 .5 0 0 1 4.5 8V4.5A.5 .5 0 0 1 5.5 4.5Z');
