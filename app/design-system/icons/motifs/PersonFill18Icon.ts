// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The head's two circles share the centre (9, 4.5) and run the same way, so the inner one opens
 * only under an even-odd fill.
 */
export const PersonFill18Icon = createIcon('PersonFill18Icon', 18, 18, 'M5.5 4.5A3.5 3.5 0 0 1 12.5 4.5A3.5 3.5 0 0 1 5.5 4.5ZM6.5 4.5A2.5 2.5 0 0 1 11.5 4.5A2.5 2.5 0 0 1 6.5 4.5ZM14.04 10.41A2 2 0 0 0 12.13 9H5.87A2 2 0 0 0 3.96 10.41L2.62 14.71A1.1 1.1 0 0 0 3.48 16.12L6.37 16.63A15 15 0 0 0 11.63 16.63L14.52 16.12A1.1 1.1 0 0 0 15.38 14.71L14.04 10.41Z');
