// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a house from silhouette, interior, door and chimney contours. The interior detours around
 * the door, leaving 1-unit jambs at x 7 to 8 and 10 to 11.
 */
export const HomeOutline18Icon = createIcon('HomeOutline18Icon', 18, 18, 'M9 1.5A.5 .5 0 0 0 8.64 1.65L1.66 9A.59 .59 0 0 0 2.09 10H3.5V15.5A.5 .5 0 0 0 4 16H14A.5 .5 0 0 0 14.5 15.5V10H15.91A.59 .59 0 0 0 16.34 9L14.5 7.07V3A.5 .5 0 0 0 14 2.5H12A.5 .5 0 0 0 11.5 3V3.91L9.36 1.65A.5 .5 0 0 0 9 1.5ZM11 15H13.5V9H14.95L9 2.72L3.05 9H4.5V15H7V10.5A.5 .5 0 0 1 7.5 10H10.5A.5 .5 0 0 1 11 10.5V15ZM8 15H10V11H8V15ZM13.5 3.5V6.01L12.5 4.96V3.5H13.5Z');
