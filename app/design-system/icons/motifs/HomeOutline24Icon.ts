// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a house from silhouette, interior, door and chimney contours. The interior detours around
 * the door, leaving 1-unit jambs at x 9.5 to 10.5 and 13.5 to 14.5.
 */
export const HomeOutline24Icon = createIcon('HomeOutline24Icon', 24, 24, 'M12 2.5A.5 .5 0 0 0 11.64 2.65L2.64 12.14A.51 .51 0 0 0 3.01 13H5V20A1 1 0 0 0 6 21H18A1 1 0 0 0 19 20V13H20.99A.51 .51 0 0 0 21.36 12.14L19 9.65V4.5A.5 .5 0 0 0 18.5 4H16A.5 .5 0 0 0 15.5 4.5V5.96L12.36 2.65A.5 .5 0 0 0 12 2.5ZM14.5 20H18V12H19.85L12 3.72L4.15 12H6V20H9.5V13.5A.5 .5 0 0 1 10 13H14A.5 .5 0 0 1 14.5 13.5V20ZM10.5 20H13.5V14H10.5V20ZM18 5V8.59L16.5 7.01V5H18Z');
