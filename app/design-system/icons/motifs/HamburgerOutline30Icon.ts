// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three 1-unit bars from x 5 to 25, centred at y 7.5, 15 and 22.5, with round ends.
 */
export const HamburgerOutline30Icon = createIcon('HamburgerOutline30Icon', 30, 30, 'M5 7.5A.5 .5 0 0 1 5.5 7H24.5A.5 .5 0 0 1 24.5 8H5.5A.5 .5 0 0 1 5 7.5ZM5 15A.5 .5 0 0 1 5.5 14.5H24.5A.5 .5 0 0 1 24.5 15.5H5.5A.5 .5 0 0 1 5 15ZM5.5 22A.5 .5 0 0 0 5.5 23H24.5A.5 .5 0 0 0 24.5 22H5.5Z');
