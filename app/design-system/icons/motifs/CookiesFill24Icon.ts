// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bitten cookie with four chips, one smaller at radius .75. The outline runs clockwise, so
 * the body uses sweep flag 1 and the bites flag 0, the reverse of the 18-unit drawing.
 */
export const CookiesFill24Icon = createIcon('CookiesFill24Icon', 24, 24, 'M11.73 3.54A2.66 2.66 0 0 0 15.77 5.82A.5 .5 0 0 1 16.52 6.34A2.63 2.63 0 0 0 16.47 6.86A2.66 2.66 0 0 0 19.13 9.52A2.69 2.69 0 0 0 20.04 9.36A.5 .5 0 0 1 20.7 9.7A8.94 8.94 0 0 1 21 12A9 9 0 0 1 3 12A9 9 0 0 1 11.19 3.03A.5 .5 0 0 1 11.73 3.53V3.54ZM9 8A1 1 0 0 1 11 8A1 1 0 0 1 9 8ZM13.75 11A.75 .75 0 0 0 13.75 12.5A.75 .75 0 0 0 13.75 11ZM8 13A1 1 0 0 0 8 15A1 1 0 0 0 8 13ZM13 17A1 1 0 0 1 15 17A1 1 0 0 1 13 17Z');
