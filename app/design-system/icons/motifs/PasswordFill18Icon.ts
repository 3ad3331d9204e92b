// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid padlock with a double shackle: concentric arcs of radius 4.5, 3.5, 2.5 and 1.5 about (9,
 * 6) bound alternating filled and open bands, each one unit wide.
 */
export const PasswordFill18Icon = createIcon('PasswordFill18Icon', 18, 18, 'M4.5 6V7.5H4.25A1.25 1.25 0 0 0 3 8.75V15.25A1.25 1.25 0 0 0 4.25 16.5H13.75A1.25 1.25 0 0 0 15 15.25V8.75A1.25 1.25 0 0 0 13.75 7.5H13.5V6A4.5 4.5 0 0 0 4.5 6ZM12.5 7.5V6A3.5 3.5 0 0 0 5.5 6V7.5H6.5V6A2.5 2.5 0 0 1 11.5 6V7.5H12.5ZM10.5 7.5V6A1.5 1.5 0 0 0 7.5 6V7.5H10.5ZM9 10A1 1 0 0 0 8.5 11.87V13A.5 .5 0 0 0 9.5 13V11.87A1 1 0 0 0 9 10Z');
