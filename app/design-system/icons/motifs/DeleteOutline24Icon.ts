// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the 24-unit fill bin with an extra subpath opening the body from x 7.5 to 16.5. The two
 * slots keep their coordinates but now lie inside that opening, so an even-odd fill paints them as
 * bars.
 */
export const DeleteOutline24Icon = createIcon('DeleteOutline24Icon', 24, 24, 'M10 2A1.5 1.5 0 0 0 8.5 3.5V4H6.5A1 1 0 0 0 5.5 5V7A1 1 0 0 0 6.5 8V20.5A1.5 1.5 0 0 0 8 22H16A1.5 1.5 0 0 0 17.5 20.5V8A1 1 0 0 0 18.5 7V5A1 1 0 0 0 17.5 4H15.5V3.5A1.5 1.5 0 0 0 14 2H10ZM14.5 4H9.5V3.5A.5 .5 0 0 1 10 3H14A.5 .5 0 0 1 14.5 3.5V4ZM17.5 5H6.5V7H17.5V5ZM16.5 8H7.5V20.5A.5 .5 0 0 0 8 21H16A.5 .5 0 0 0 16.5 20.5V8ZM10 10.5A.5 .5 0 0 1 11 10.5V18.5A.5 .5 0 0 1 10 18.5V10.5ZM13.5 10A.5 .5 0 0 0 13 10.5V18.5A.5 .5 0 0 0 14 18.5V10.5A.5 .5 0 0 0 13.5 10Z');
