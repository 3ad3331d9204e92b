// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid bookmark; the fold's opening, x 21 to 24, and both text lines are holes that rely
 * on even-odd filling.
 */
export const BookmarkFill30Icon = createIcon('BookmarkFill30Icon', 30, 30, 'M10 2A3 3 0 0 0 7 5V27.61A.5 .5 0 0 0 7.71 28.06L14 25.1L20.29 28.06A.5 .5 0 0 0 21 27.61V16.13H24.5A.5 .5 0 0 0 25 15.63V4.5A2.5 2.5 0 0 0 22.5 2H10ZM21 4.5V15.13H24V4.5A1.5 1.5 0 0 0 21 4.5ZM10 7A.5 .5 0 0 0 10 8H18A.5 .5 0 0 0 18 7H10ZM9.5 11.5A.5 .5 0 0 1 10 11H18A.5 .5 0 0 1 18 12H10A.5 .5 0 0 1 9.5 11.5Z');
