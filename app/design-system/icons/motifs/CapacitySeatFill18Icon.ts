// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a seated person facing right. Sitter and seat form one contour, with a one-unit gap
 * between y 11.5 and 12.5 that closes at x 10.1.
 */
export const CapacitySeatFill18Icon = createIcon('CapacitySeatFill18Icon', 18, 18, 'M6.5 1.5A1.75 1.75 0 0 0 6.5 5A1.75 1.75 0 0 0 6.5 1.5ZM3.5 3.5V5.91L5.9 12.5H10.1V11.5H7.1A1.25 1.25 0 0 1 5.92 10.68L4.74 7.43A1.25 1.25 0 0 1 7.09 6.57L7.97 9H11A1.25 1.25 0 0 1 12.18 9.85L14.25 16H11.61L10.71 13.3A.96 .96 0 0 1 10.1 13.5H8V15H10A.5 .5 0 0 1 10 16H5A.5 .5 0 0 1 5 15H7V13.5H5.55A.5 .5 0 0 1 5.08 13.17L2.53 6.17A.5 .5 0 0 1 2.5 6V3.5A.5 .5 0 0 1 3.5 3.5Z');
