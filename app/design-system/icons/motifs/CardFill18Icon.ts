// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a payment card cut out of a disc, over a ring of the same radius. Even-odd removes the
 * card, then refills its two inner panels, so only its border and stripe stay open.
 */
export const CardFill18Icon = createIcon('CardFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5Z","fillRule":"evenodd"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM6.25 6A1.25 1.25 0 0 0 5 7.25V10.75A1.25 1.25 0 0 0 6.25 12H11.75A1.25 1.25 0 0 0 13 10.75V7.25A1.25 1.25 0 0 0 11.75 6H6.25ZM6 7.25V9H12V7.25A.25 .25 0 0 0 11.75 7H6.25A.25 .25 0 0 0 6 7.25ZM6 10.75V10H12V10.75A.25 .25 0 0 1 11.75 11H6.25A.25 .25 0 0 1 6 10.75Z","fillRule":"evenodd"}]);
