// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a hollow bookmark, outer edge x 7 to 21 and interior 8 to 20. The two text lines are a
 * third nesting level and therefore solid again.
 */
export const BookmarkOutline30Icon = createIcon('BookmarkOutline30Icon', 30, 30, 'M7 5A3 3 0 0 1 10 2H22.5A2.5 2.5 0 0 1 25 4.5V15.63A.5 .5 0 0 1 24.5 16.13H21V27.61A.5 .5 0 0 1 20.29 28.06L14 25.1L7.71 28.06A.5 .5 0 0 1 7 27.61V5ZM21 15.13H24V4.5A1.5 1.5 0 0 0 21 4.5V15.13ZM8 26.82V5A2 2 0 0 1 10 3H20V26.82L14 23.99L8 26.82ZM10 7A.5 .5 0 0 0 10 8H18A.5 .5 0 0 0 18 7H10ZM9.5 11.5A.5 .5 0 0 1 10 11H18A.5 .5 0 0 1 18 12H10A.5 .5 0 0 1 9.5 11.5Z');
