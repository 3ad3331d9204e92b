// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Side view of a seat in one closed contour without holes; the armrest ends at y 9 and the cushion
 * starts at y 10.
 */
export const SeatFill18Icon = createIcon('SeatFill18Icon', 18, 18, 'M4 2.5A.5 .5 0 0 1 5 2.5V6L5.74 8H11A.5 .5 0 0 1 11 9H6.11L6.48 10H13.54A.4 .4 0 0 1 13.93 10.46L13.68 12.21A1.5 1.5 0 0 1 12.2 13.5H10V15H12.5A.5 .5 0 0 1 12.5 16H6.5A.5 .5 0 0 1 6.5 15H9V13.5H7.3A.75 .75 0 0 1 6.59 13.01L5.05 8.83A.5 .5 0 0 1 4.93 8.5L4 6V2.5Z');
