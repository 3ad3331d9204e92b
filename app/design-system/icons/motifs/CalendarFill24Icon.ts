// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a calendar page: a solid header with two ring slots, an emptied sheet, and a day grid
 * inside it. Winding alternates at each nesting level, so even-odd and nonzero filling give the
 * same picture.
 */
export const CalendarFill24Icon = createIcon('CalendarFill24Icon', 24, 24, 'M7 3H16.5V5.5A.5 .5 0 0 0 17.5 5.5V3H19.5A1.5 1.5 0 0 1 21 4.5V19.5A1.5 1.5 0 0 1 19.5 21H4.5A1.5 1.5 0 0 1 3 19.5V4.5A1.5 1.5 0 0 1 4.5 3H6V5.5A.5 .5 0 0 0 7 5.5V3ZM20 8H4V19.5A.5 .5 0 0 0 4.5 20H19.5A.5 .5 0 0 0 20 19.5V8ZM8.5 9.5A.5 .5 0 0 1 9.5 9.5V11.5H14.5V9.5A.5 .5 0 0 1 15.5 9.5V11.5H17.5A.5 .5 0 0 1 17.5 12.5H15.5V15.5H17.5A.5 .5 0 0 1 17.5 16.5H15.5V18.5A.5 .5 0 0 1 14.5 18.5V16.5H9.5V18.5A.5 .5 0 0 1 8.5 18.5V16.5H6.5A.5 .5 0 0 1 6.5 15.5H8.5V12.5H6.5A.5 .5 0 0 1 6.5 11.5H8.5V9.5ZM9.5 15.5H14.5V12.5H9.5V15.5Z');
