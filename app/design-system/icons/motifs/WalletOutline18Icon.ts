// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The wallet lies in the ring's opening, so it fills again. Its own opening bends round the clasp,
 * which stays solid except for the slot from x 10 to 12.
 */
export const WalletOutline18Icon = createIcon('WalletOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5 6.75A1.25 1.25 0 0 1 6.25 5.5H11.75A1.25 1.25 0 0 1 13 6.75V11.25A1.25 1.25 0 0 1 11.75 12.5H6.25A1.25 1.25 0 0 1 5 11.25V6.75ZM12 6.75V7.5H10.5A1.5 1.5 0 0 0 10.5 10.5H12V11.25A.25 .25 0 0 1 11.75 11.5H6.25A.25 .25 0 0 1 6 11.25V6.75A.25 .25 0 0 1 6.25 6.5H11.75A.25 .25 0 0 1 12 6.75ZM10 9A.5 .5 0 0 0 10.5 9.5H12V8.5H10.5A.5 .5 0 0 0 10 9Z');
