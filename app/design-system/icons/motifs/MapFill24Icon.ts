// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Folded map on a 24 grid. Subpaths mark the outer panels, x=4 to 9 and 16 to 20, leaving the
 * middle solid.
 */
export const MapFill24Icon = createIcon('MapFill24Icon', 24, 24, 'M3.31 6.02A.5 .5 0 0 0 3 6.49V19.78A.5 .5 0 0 0 3.68 20.24L9.5 18.04L15.5 20.5L20.71 18.08A.5 .5 0 0 0 21 17.63V4.44A.5 .5 0 0 0 20.31 3.98L15.5 5.95L9.5 3.5L3.31 6.02ZM4 6.82L9 4.78V17.16L4 19.05V6.82ZM20 5.19L16 6.83V19.17L20 17.31V5.19Z');
