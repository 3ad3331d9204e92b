// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bracket radii 2 outside and 1 inside give a one-unit arm joining the table, y 11 to 12, to the
 * upright at x 20. Move the table and the bracket opening must move with it.
 */
export const PlussSeatFill24Icon = createIcon('PlussSeatFill24Icon', 24, 24, 'M4 3A1 1 0 0 0 3 4V8L6.33 17.01A.75 .75 0 0 0 7.04 17.5H9.5V20H7A.5 .5 0 0 0 7 21H13A.5 .5 0 0 0 13 20H10.5V17.5H12.7A1.5 1.5 0 0 0 14.18 16.21L14.43 14.46A.4 .4 0 0 0 14.04 14H8.22L6 8V4.5A1.5 1.5 0 0 0 4.5 3H4ZM20 6.5A.5 .5 0 0 1 21 6.5V16.5A.5 .5 0 0 1 20 16.5V14.5A2 2 0 0 1 18 12.5V12H11.5A.5 .5 0 0 1 11.5 11H13.25A1.25 1.25 0 0 1 13 10.25V8H16.5V10.25A1.25 1.25 0 0 1 16.25 11H20V6.5ZM20 12V13.5A1 1 0 0 1 19 12.5V12H20Z');
