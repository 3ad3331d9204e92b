// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid bookmark with two text lines cut out. The lines wind in opposite directions, so
 * only even-odd cuts both of them.
 */
export const BookmarkFill24Icon = createIcon('BookmarkFill24Icon', 24, 24, 'M8.5 2A2.5 2.5 0 0 0 6 4.5V21.52A.5 .5 0 0 0 6.76 21.95L11.5 19.1L16.24 21.95A.5 .5 0 0 0 17 21.52V13H19.5A.5 .5 0 0 0 20 12.5V4A2 2 0 0 0 18 2H8.5ZM17 4V12H19V4A1 1 0 0 0 17 4ZM8.5 6A.5 .5 0 0 0 8.5 7H14.5A.5 .5 0 0 0 14.5 6H8.5ZM8 10A.5 .5 0 0 1 8.5 9.5H14.5A.5 .5 0 0 1 14.5 10.5H8.5A.5 .5 0 0 1 8 10Z');
