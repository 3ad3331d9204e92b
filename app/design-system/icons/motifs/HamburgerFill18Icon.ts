// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three round-ended bars, each 1.5 units thick and centred at y 4.5, 9 and 13.5, an even
 * 4.5-unit step.
 */
export const HamburgerFill18Icon = createIcon('HamburgerFill18Icon', 18, 18, 'M3 4.5A.75 .75 0 0 1 3.75 3.75H14.25A.75 .75 0 0 1 14.25 5.25H3.75A.75 .75 0 0 1 3 4.5ZM3 9A.75 .75 0 0 1 3.75 8.25H14.25A.75 .75 0 0 1 14.25 9.75H3.75A.75 .75 0 0 1 3 9ZM3.75 12.75A.75 .75 0 0 0 3.75 14.25H14.25A.75 .75 0 0 0 14.25 12.75H3.75Z');
