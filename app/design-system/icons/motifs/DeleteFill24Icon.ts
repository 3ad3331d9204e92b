// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid bin in which the handle, the lid and two slots are open. The slots are one unit
 * wide, at x 10 to 11 and 13 to 14, symmetric about the centre at 12.
 */
export const DeleteFill24Icon = createIcon('DeleteFill24Icon', 24, 24, 'M10 2A1.5 1.5 0 0 0 8.5 3.5V4H6.5A1 1 0 0 0 5.5 5V7A1 1 0 0 0 6.5 8V20.5A1.5 1.5 0 0 0 8 22H16A1.5 1.5 0 0 0 17.5 20.5V8A1 1 0 0 0 18.5 7V5A1 1 0 0 0 17.5 4H15.5V3.5A1.5 1.5 0 0 0 14 2H10ZM14.5 4H9.5V3.5A.5 .5 0 0 1 10 3H14A.5 .5 0 0 1 14.5 3.5V4ZM17.5 5H6.5V7H17.5V5ZM10.5 10A.5 .5 0 0 0 10 10.5V18.5A.5 .5 0 0 0 11 18.5V10.5A.5 .5 0 0 0 10.5 10ZM13 10.5A.5 .5 0 0 1 14 10.5V18.5A.5 .5 0 0 1 13 18.5V10.5Z');
