// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Crescent with radii 12 and 11.3, its hollow holding a three-unit plus and a star whose concave
 * sides are arcs of radius 5.5.
 */
export const NightFill30Icon = createIcon('NightFill30Icon', 30, 30, 'M2.99 19.26A12 12 0 0 0 26 14.5A12 12 0 0 0 18.76 3.49A11.3 11.3 0 0 1 2.99 19.26ZM6 3.5A.5 .5 0 0 0 5.5 4V4.5H5A.5 .5 0 0 0 5 5.5H5.5V6A.5 .5 0 0 0 6.5 6V5.5H7A.5 .5 0 0 0 7 4.5H6.5V4A.5 .5 0 0 0 6 3.5ZM16.5 12.5A5.5 5.5 0 0 1 12.5 8.5A5.5 5.5 0 0 1 8.5 12.5A5.5 5.5 0 0 1 12.5 16.5A5.5 5.5 0 0 1 16.5 12.5Z');
