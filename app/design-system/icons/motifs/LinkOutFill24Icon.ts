// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving a box with lines about 1.75 units thick. The box's top edge stops at x 12
 * and its right edge starts at y 12, clearing the arrow.
 */
export const LinkOutFill24Icon = createIcon('LinkOutFill24Icon', 24, 24, 'M18.39 4.38L11.38 11.38A.87 .87 0 0 0 12.62 12.62L19.63 5.61V8.5A.87 .87 0 0 0 21.38 8.5V3.5A.87 .87 0 0 0 20.5 2.63H15.5A.87 .87 0 0 0 15.5 4.38H18.39ZM5 6.88H12A.87 .87 0 0 0 12 5.13H5A1.88 1.88 0 0 0 3.13 7V19A1.87 1.87 0 0 0 5 20.88H17A1.87 1.87 0 0 0 18.88 19V12A.87 .87 0 0 0 17.13 12V19A.12 .12 0 0 1 17 19.13H5A.12 .12 0 0 1 4.88 19V7A.12 .12 0 0 1 5 6.88Z');
