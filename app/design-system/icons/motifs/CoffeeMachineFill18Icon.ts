// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a coffee machine with a cup under its spout. The cup opening, x 8.5 to 11.5, sits inside
 * walls at 7.5 and 12.5, and the handle's radii of 1.5 and .5 give the same one-unit thickness.
 */
export const CoffeeMachineFill18Icon = createIcon('CoffeeMachineFill18Icon', 18, 18, 'M3.5 2A.5 .5 0 0 0 3 2.5V10.15A2 2 0 0 1 2.97 10.5L2.06 15.65A.3 .3 0 0 0 2.36 16H15.5A.5 .5 0 0 0 16 15.5V13.5A.5 .5 0 0 0 15.5 13H11.82A2 2 0 0 0 12.44 12H12.5A1.5 1.5 0 0 0 12.5 9V8.5A.5 .5 0 0 0 12 8H10.5V6.5H11L11.72 4.5H14.75A1.25 1.25 0 0 0 14.75 2H3.5ZM12.5 10V11A.5 .5 0 0 0 12.5 10ZM7.5 11.5A2 2 0 0 0 8.18 13H6V4.5H8.28L9 6.5H9.5V8H8A.5 .5 0 0 0 7.5 8.5V11.5ZM8.5 11.5V9H11.5V11.5A1 1 0 0 1 10.5 12.5H9.5A1 1 0 0 1 8.5 11.5ZM3.25 14.5A.5 .5 0 0 1 4.25 14.5A.5 .5 0 0 1 3.25 14.5Z');
