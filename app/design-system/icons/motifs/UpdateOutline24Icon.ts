// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The two thin arrows are half-turn copies about 12 12: 17 6.41 pairs with 7 17.59. Edit both,
 * taking each coordinate from 24, to keep them matched.
 */
export const UpdateOutline24Icon = createIcon('UpdateOutline24Icon', 24, 24, 'M17 6.41A7.5 7.5 0 0 1 18.5 8.25A.5 .5 0 0 0 19.36 7.75A8.5 8.5 0 0 0 3.58 10.87L2.1 9.4A.5 .5 0 0 0 1.4 10.1L3.65 12.35L4 12.71L4.35 12.35L6.6 10.1A.5 .5 0 0 0 5.9 9.4L4.62 10.68A7.47 7.47 0 0 1 17 6.41ZM7 17.59A7.5 7.5 0 0 1 5.5 15.75A.5 .5 0 0 0 4.64 16.25A8.5 8.5 0 0 0 20.42 13.13L21.9 14.6A.5 .5 0 0 0 22.6 13.9L20.35 11.65L20 11.29L19.65 11.65L17.4 13.9A.5 .5 0 0 0 18.1 14.6L19.38 13.32A7.47 7.47 0 0 1 7 17.59Z');
