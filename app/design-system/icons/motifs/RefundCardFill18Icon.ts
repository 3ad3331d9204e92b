// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The arrow runs counterclockwise, with its head at the upper left. The card inside is two pieces,
 * and the empty row from y 9 to 10 forms its stripe.
 */
export const RefundCardFill18Icon = createIcon('RefundCardFill18Icon', 18, 18, 'M7.4 5.15H3.65V1.4A.75 .75 0 0 1 5.15 1.4V2.85A7.17 7.17 0 0 1 6.5 2.2A7.25 7.25 0 0 1 13.64 14.57A7.25 7.25 0 0 1 1.75 9A.75 .75 0 0 1 3.25 9A5.75 5.75 0 0 0 14.31 11.2A5.75 5.75 0 0 0 7.01 3.6A6 6 0 0 0 6.88 3.65H7.4A.75 .75 0 0 1 7.4 5.15ZM5 7.25A1.25 1.25 0 0 1 6.25 6H11.75A1.25 1.25 0 0 1 13 7.25V9H5V7.25ZM5 10H13V10.75A1.25 1.25 0 0 1 11.75 12H6.25A1.25 1.25 0 0 1 5 10.75V10Z');
