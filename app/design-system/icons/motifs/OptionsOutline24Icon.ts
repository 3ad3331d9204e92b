// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Three rings, 7.5 units apart, with radii 2.5 and 1.5. The first outer circle starts at its upper
 * left and takes three arcs, but its size matches.
 */
export const OptionsOutline24Icon = createIcon('OptionsOutline24Icon', 24, 24, 'M2.73 10.23A2.5 2.5 0 0 0 4.5 14.5A2.5 2.5 0 0 0 4.5 9.5A2.5 2.5 0 0 0 2.73 10.23ZM12 9.5A2.5 2.5 0 0 0 12 14.5A2.5 2.5 0 0 0 12 9.5ZM17 12A2.5 2.5 0 0 1 22 12A2.5 2.5 0 0 1 17 12ZM3 12A1.5 1.5 0 0 0 6 12A1.5 1.5 0 0 0 3 12ZM10.5 12A1.5 1.5 0 0 0 13.5 12A1.5 1.5 0 0 0 10.5 12ZM19.5 10.5A1.5 1.5 0 0 0 19.5 13.5A1.5 1.5 0 0 0 19.5 10.5Z');
