// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Below the shoulders the body steps in to x 6.5 and 17.5 before its curved hem. Points mirror
 * about x 12, for example 6.2 + 17.8 = 24, so edit both sides together.
 */
export const PersonFill24Icon = createIcon('PersonFill24Icon', 24, 24, 'M7.5 6.5A4.5 4.5 0 0 1 16.5 6.5A4.5 4.5 0 0 1 7.5 6.5ZM8.5 6.5A3.5 3.5 0 0 1 15.5 6.5A3.5 3.5 0 0 1 8.5 6.5ZM17.8 13.65A2.5 2.5 0 0 0 15.45 12H8.55A2.5 2.5 0 0 0 6.2 13.65L4.29 18.93A.9 .9 0 0 0 5.03 20.13L6.5 20.3V20.87A.5 .5 0 0 0 6.93 21.36L9.84 21.79A15 15 0 0 0 14.16 21.79L17.07 21.36A.5 .5 0 0 0 17.5 20.87V20.3L18.97 20.13A.9 .9 0 0 0 19.71 18.93L17.8 13.65Z');
