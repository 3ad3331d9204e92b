// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Folded map whose middle panel stays solid: only the outer panels, x=3 to 6.5 and 12 to 15, have
 * subpaths.
 */
export const MapFill18Icon = createIcon('MapFill18Icon', 18, 18, 'M2.3 4.54A.5 .5 0 0 0 2 5V14.77A.5 .5 0 0 0 2.68 15.23L7 13.55L11.5 15.5L15.72 13.49A.5 .5 0 0 0 16 13.03V3.26A.5 .5 0 0 0 15.3 2.8L11.5 4.45L7 2.5L2.3 4.54ZM3 5.33L6.5 3.81V12.67L3 14.04V5.33ZM15 4.02L12 5.32V14.15L15 12.72V4.02Z');
