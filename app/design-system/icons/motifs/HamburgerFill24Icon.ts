// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three round-ended bars about 1.75 units thick, centred at y 6, 12 and 18 to balance around
 * the middle.
 */
export const HamburgerFill24Icon = createIcon('HamburgerFill24Icon', 24, 24, 'M4 6A.87 .87 0 0 1 4.88 5.13H19.13A.87 .87 0 0 1 19.13 6.88H4.88A.88 .88 0 0 1 4 6ZM4.88 11.13H19.13A.87 .87 0 0 1 19.13 12.88H4.88A.87 .87 0 0 1 4.88 11.13ZM19.13 17.13H4.88A.87 .87 0 0 0 4.88 18.88H19.13A.87 .87 0 0 0 19.13 17.13Z');
