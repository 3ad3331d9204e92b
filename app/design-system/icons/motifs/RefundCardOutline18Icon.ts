// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Here the card's stripe is solid: it is what remains between the openings ending at y 9 and
 * starting at y 10. Corner radii 1.25 and .25 keep the card's border one unit wide.
 */
export const RefundCardOutline18Icon = createIcon('RefundCardOutline18Icon', 18, 18, 'M4.9 1.9V3.32A6.89 6.89 0 0 1 6.58 2.43A7 7 0 0 1 13.48 14.38A7 7 0 0 1 2 9A.5 .5 0 0 1 3 9A6 6 0 0 0 14.54 11.3A6 6 0 0 0 6.93 3.37A6.08 6.08 0 0 0 5.83 3.9H6.9A.5 .5 0 0 1 6.9 4.9H3.9V1.9A.5 .5 0 0 1 4.9 1.9ZM6.25 6A1.25 1.25 0 0 0 5 7.25V10.75A1.25 1.25 0 0 0 6.25 12H11.75A1.25 1.25 0 0 0 13 10.75V7.25A1.25 1.25 0 0 0 11.75 6H6.25ZM6 9H12V7.25A.25 .25 0 0 0 11.75 7H6.25A.25 .25 0 0 0 6 7.25V9ZM6 10.75V10H12V10.75A.25 .25 0 0 1 11.75 11H6.25A.25 .25 0 0 1 6 10.75Z');
