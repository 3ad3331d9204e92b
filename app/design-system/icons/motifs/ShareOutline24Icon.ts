// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Frame and arrowhead form one contour, and the screen hole bends around the shaft. Speaker slot
 * and camera dot lie inside that hole, so even-odd filling turns them solid again instead of
 * cutting them.
 */
export const ShareOutline24Icon = createIcon('ShareOutline24Icon', 24, 24, 'M4 4.5A1.5 1.5 0 0 1 5.5 3H12.5A1.5 1.5 0 0 1 14 4.5V11.5H18.41L15.87 8.58A.5 .5 0 0 1 16.63 7.92L19.88 11.67A.55 .55 0 0 1 19.89 11.68A.5 .5 0 0 1 19.88 12.33L16.63 16.08A.5 .5 0 0 1 15.87 15.42L18.41 12.5H14V19.5A1.5 1.5 0 0 1 12.5 21H5.5A1.5 1.5 0 0 1 4 19.5V4.5ZM13 4.5V11.5H9A.5 .5 0 0 0 9 12.5H13V18H5V4.5A.5 .5 0 0 1 5.5 4H12.5A.5 .5 0 0 1 13 4.5ZM7.5 5.5A.5 .5 0 0 1 8 5H10A.5 .5 0 0 1 10 6H8A.5 .5 0 0 1 7.5 5.5ZM11.5 5A.5 .5 0 0 0 11.5 6A.5 .5 0 0 0 11.5 5ZM5 19V19.5A.5 .5 0 0 0 5.5 20H12.5A.5 .5 0 0 0 13 19.5V19H5Z');
