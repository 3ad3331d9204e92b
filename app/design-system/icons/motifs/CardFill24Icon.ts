// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc with a card cut out in two pieces; the solid band between them, y 10.49 to 11.74,
 * reads as the stripe.
 */
export const CardFill24Icon = createIcon('CardFill24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4Z","fillRule":"evenodd"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM6.96 9.4A1 1 0 0 1 7.96 8.4H16.04A1 1 0 0 1 17.04 9.4V10.49H6.96V9.4ZM6.96 11.74H17.04V14.6A1 1 0 0 1 16.04 15.6H7.96A1 1 0 0 1 6.96 14.6V11.74Z","fillRule":"evenodd"}]);
