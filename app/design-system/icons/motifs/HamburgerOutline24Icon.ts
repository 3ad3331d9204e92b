// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three 1-unit bars from x 4 to 20, centred at y 6, 12 and 18, with round ends.
 */
export const HamburgerOutline24Icon = createIcon('HamburgerOutline24Icon', 24, 24, 'M4 6A.5 .5 0 0 1 4.5 5.5H19.5A.5 .5 0 0 1 19.5 6.5H4.5A.5 .5 0 0 1 4 6ZM4 12A.5 .5 0 0 1 4.5 11.5H19.5A.5 .5 0 0 1 19.5 12.5H4.5A.5 .5 0 0 1 4 12ZM4.5 17.5A.5 .5 0 0 0 4.5 18.5H19.5A.5 .5 0 0 0 19.5 17.5H4.5Z');
