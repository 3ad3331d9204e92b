// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a battery with a hollow charge frame, x 4 to 15. Its one-unit walls come from nested
 * subpaths inset by one, so edges must be moved in pairs.
 */
export const BatteryOutline24Icon = createIcon('BatteryOutline24Icon', 24, 24, 'M3.5 6A1.5 1.5 0 0 0 2 7.5V16.5A1.5 1.5 0 0 0 3.5 18H18.5A1.5 1.5 0 0 0 20 16.5V15H21.5A.5 .5 0 0 0 22 14.5V9.5A.5 .5 0 0 0 21.5 9H20V7.5A1.5 1.5 0 0 0 18.5 6H3.5ZM3 7.5V16.5A.5 .5 0 0 0 3.5 17H18.5A.5 .5 0 0 0 19 16.5V7.5A.5 .5 0 0 0 18.5 7H3.5A.5 .5 0 0 0 3 7.5ZM4 8.5A.5 .5 0 0 1 4.5 8H14.5A.5 .5 0 0 1 15 8.5V15.5A.5 .5 0 0 1 14.5 16H4.5A.5 .5 0 0 1 4 15.5V8.5ZM5 9V15H14V9H5ZM21 14H20V10H21V14Z');
