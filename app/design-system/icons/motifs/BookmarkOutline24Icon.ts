// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a hollow bookmark with one-unit walls. The text lines sit inside the emptied interior, so
 * even-odd fills them, where the solid variant cuts them out.
 */
export const BookmarkOutline24Icon = createIcon('BookmarkOutline24Icon', 24, 24, 'M6 4.5A2.5 2.5 0 0 1 8.5 2H18A2 2 0 0 1 20 4V12.5A.5 .5 0 0 1 19.5 13H17V21.52A.5 .5 0 0 1 16.24 21.95L11.5 19.1L6.76 21.95A.5 .5 0 0 1 6 21.52V4.5ZM17 12H19V4A1 1 0 0 0 17 4V12ZM7 20.63V4.5A1.5 1.5 0 0 1 8.5 3H16V20.63L11.5 17.93L7 20.63ZM8.5 6A.5 .5 0 0 0 8.5 7H14.5A.5 .5 0 0 0 14.5 6H8.5ZM8 10A.5 .5 0 0 1 8.5 9.5H14.5A.5 .5 0 0 1 14.5 10.5H8.5A.5 .5 0 0 1 8 10Z');
