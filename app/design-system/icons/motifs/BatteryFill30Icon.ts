// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a battery with a solid charge block from x 4 to 19 in an interior of 3 to 25. Shell,
 * interior and block wind the same way, so even-odd must separate them.
 */
export const BatteryFill30Icon = createIcon('BatteryFill30Icon', 30, 30, 'M3.75 7.5A1.75 1.75 0 0 0 2 9.25V20.75A1.75 1.75 0 0 0 3.75 22.5H24.25A1.75 1.75 0 0 0 26 20.75V18.5H27.5A.5 .5 0 0 0 28 18V12A.5 .5 0 0 0 27.5 11.5H26V9.25A1.75 1.75 0 0 0 24.25 7.5H3.75ZM3 9.25V20.75A.75 .75 0 0 0 3.75 21.5H24.25A.75 .75 0 0 0 25 20.75V9.25A.75 .75 0 0 0 24.25 8.5H3.75A.75 .75 0 0 0 3 9.25ZM4.5 9.5A.5 .5 0 0 0 4 10V20A.5 .5 0 0 0 4.5 20.5H18.5A.5 .5 0 0 0 19 20V10A.5 .5 0 0 0 18.5 9.5H4.5ZM27 17.5H26V12.5H27V17.5Z');
