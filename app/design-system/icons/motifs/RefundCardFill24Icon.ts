// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Arrow and card are separate paths, each with its own even-odd rule, so neither affects the
 * other's filling. The card's halves stop at y 12 and resume at y 13 to leave the stripe empty.
 */
export const RefundCardFill24Icon = createIcon('RefundCardFill24Icon', 24, 24, [{"type":"path","d":"M5.99 6.99H9.74A1 1 0 0 0 9.74 4.99H9.33A7.83 7.83 0 0 1 9.41 4.96A7.5 7.5 0 0 1 16.8 17.76A7.5 7.5 0 0 1 4.5 12A1 1 0 0 0 2.5 12A9.5 9.5 0 0 0 21.4 13.39A9.5 9.5 0 0 0 8.72 3.08A9.63 9.63 0 0 0 6.99 3.93V2.24A1 1 0 0 0 4.99 2.24V6.99H5.99Z","fillRule":"evenodd"},{"type":"path","d":"M8.5 8A1.5 1.5 0 0 0 7 9.5V12H17V9.5A1.5 1.5 0 0 0 15.5 8H8.5ZM17 13H7V14.5A1.5 1.5 0 0 0 8.5 16H15.5A1.5 1.5 0 0 0 17 14.5V13Z","fillRule":"evenodd"}]);
