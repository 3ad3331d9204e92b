// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Three rings centred at x=6, 15 and 24. Radii of 3 and 2 give each a wall one unit thick.
 */
export const OptionsOutline30Icon = createIcon('OptionsOutline30Icon', 30, 30, 'M6 12A3 3 0 0 0 6 18A3 3 0 0 0 6 12ZM15 12A3 3 0 0 0 15 18A3 3 0 0 0 15 12ZM21 15A3 3 0 0 1 27 15A3 3 0 0 1 21 15ZM4 15A2 2 0 0 0 8 15A2 2 0 0 0 4 15ZM13 15A2 2 0 0 0 17 15A2 2 0 0 0 13 15ZM24 13A2 2 0 0 0 24 17A2 2 0 0 0 24 13Z');
