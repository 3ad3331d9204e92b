// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three 1-unit bars from x 3 to 15, centred at y 4.5, 9 and 13.5, with round ends.
 */
export const HamburgerOutline18Icon = createIcon('HamburgerOutline18Icon', 18, 18, 'M3 4.5A.5 .5 0 0 1 3.5 4H14.5A.5 .5 0 0 1 14.5 5H3.5A.5 .5 0 0 1 3 4.5ZM3 9A.5 .5 0 0 1 3.5 8.5H14.5A.5 .5 0 0 1 14.5 9.5H3.5A.5 .5 0 0 1 3 9ZM3.5 13A.5 .5 0 0 0 3.5 14H14.5A.5 .5 0 0 0 14.5 13H3.5Z');
