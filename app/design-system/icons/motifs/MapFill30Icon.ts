// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Folded map on a 30 grid, creased at x=11.5 and 19; with no subpath of its own, the middle panel
 * stays filled.
 */
export const MapFill30Icon = createIcon('MapFill30Icon', 30, 30, 'M3.31 6.92A.5 .5 0 0 0 3 7.38V25.76A.5 .5 0 0 0 3.69 26.22L11.5 23.05L19 26.5L26.7 23.08A.5 .5 0 0 0 27 22.62V4.22A.5 .5 0 0 0 26.33 3.75L19 6.46L11.5 3.5L3.31 6.92ZM4 7.72L11 4.79V22.17L4 25.01V7.72ZM26 4.94L19.5 7.34V25.18L26 22.3V4.94Z');
