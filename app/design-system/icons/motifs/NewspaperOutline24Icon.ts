// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Newspaper outline with two cutouts, x=4 to 16 for the sheet and 17 to 20 for the side strip,
 * split by a one-unit divider. Text sits inside the sheet cutout, so even-odd filling makes it
 * solid.
 */
export const NewspaperOutline24Icon = createIcon('NewspaperOutline24Icon', 24, 24, 'M3 3.5A.5 .5 0 0 1 3.5 3H16.5A.5 .5 0 0 1 17 3.5V6H20.5A.5 .5 0 0 1 21 6.5V19A2 2 0 0 1 19 21H5A2 2 0 0 1 3 19V3.5ZM16 20V4H4V19A1 1 0 0 0 5 20H16ZM17 19A1 1 0 0 0 18 20H19A1 1 0 0 0 20 19V7H17V19ZM5.5 5.5A.5 .5 0 0 0 5.5 6.5H14.5A.5 .5 0 0 0 14.5 5.5H5.5ZM5 8.5A.5 .5 0 0 1 5.5 8H14.5A.5 .5 0 0 1 14.5 9H5.5A.5 .5 0 0 1 5 8.5ZM5 11.5A.5 .5 0 0 1 5.5 11H8.5A.5 .5 0 0 1 8.5 12H5.5A.5 .5 0 0 1 5 11.5ZM15 11H10V15.5H15V11ZM11 12V14.5H14V12H11ZM5.5 14.5A.5 .5 0 0 0 5.5 15.5H8.5A.5 .5 0 0 0 8.5 14.5H5.5ZM5.5 17.5A.5 .5 0 0 0 5.5 18.5H14.5A.5 .5 0 0 0 14.5 17.5H5.5Z');
