// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a heart with two highlight subpaths on the left lobe: a dot of radius 0.5 centred at (8,
 * 6) and a curved stroke beside it.
 */
export const LikeFill24Icon = createIcon('LikeFill24Icon', 24, 24, 'M3.94 11.31A4.9 4.9 0 0 1 11.25 4.79A4.9 4.9 0 0 1 12 5.77A4.9 4.9 0 0 1 21.12 8.26A4.9 4.9 0 0 1 20.05 11.32L13.27 20.23A1.6 1.6 0 0 1 10.73 20.23L3.94 11.31ZM8 5.5A.5 .5 0 0 0 8 6.5A.5 .5 0 0 0 8 5.5ZM4.64 6.96A3.4 3.4 0 0 0 4.39 8.56A.5 .5 0 0 0 5.39 8.47A2.4 2.4 0 0 1 6.24 6.42A.5 .5 0 0 0 5.59 5.66A3.4 3.4 0 0 0 4.64 6.96Z');
