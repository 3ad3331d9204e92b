// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Each line is one unit wide: 9 less 8 for the ring, 3.5 less 2.5 in the middle, 2 less 1 at 18
 * 18.
 */
export const TokensOutline24Icon = createIcon('TokensOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 19.61 16.81A2 2 0 0 1 16.81 19.61A9 9 0 0 1 3 12ZM20 12A8 8 0 0 1 18.82 16.18A2 2 0 0 0 16.18 18.82A8 8 0 0 1 4 12A8 8 0 0 1 20 12ZM8.5 12A3.5 3.5 0 0 1 15.5 12A3.5 3.5 0 0 1 8.5 12ZM9.5 12A2.5 2.5 0 0 1 14.5 12A2.5 2.5 0 0 1 9.5 12ZM18 17A1 1 0 0 0 18 19A1 1 0 0 0 18 17Z');
