// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a house from silhouette, interior, door and chimney contours. The interior detours around
 * the door, leaving 1-unit jambs at x 12 to 13 and 17 to 18.
 */
export const HomeOutline30Icon = createIcon('HomeOutline30Icon', 30, 30, 'M15 2.73A1 1 0 0 0 14.27 3.04L2.6 15.34A.39 .39 0 0 0 2.89 16H6V25A1 1 0 0 0 7 26H23A1 1 0 0 0 24 25V16H27.11A.39 .39 0 0 0 27.4 15.34L24 11.76V4.5A.5 .5 0 0 0 23.5 4H20A.5 .5 0 0 0 19.5 4.5V7.02L15.73 3.04A1 1 0 0 0 15 2.73ZM18 25H23V15H25.69L15 3.73L4.31 15H7V25H12V17A.5 .5 0 0 1 12.5 16.5H17.5A.5 .5 0 0 1 18 17V25ZM13 25H17V17.5H13V25ZM23 5V10.71L20.5 8.08V5H23Z');
