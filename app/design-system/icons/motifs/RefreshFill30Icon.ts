// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The tail stops at y 15 on the right, leaving a gap below the arrowhead; without it the arc would
 * read as a ring.
 */
export const RefreshFill30Icon = createIcon('RefreshFill30Icon', 30, 30, 'M23.18 8.64H23.99L24.16 7.84L25.06 3.34A1 1 0 0 0 23.09 2.94L22.55 5.67A11.81 11.81 0 0 0 19.69 3.95A12 12 0 0 0 7.13 24.06A12 12 0 0 0 27 15A1 1 0 0 0 25 15A10 10 0 0 1 5.07 16.18A10 10 0 0 1 18.91 5.79A10.17 10.17 0 0 1 20.49 6.64H18.67A1 1 0 0 0 18.67 8.64H23.18Z');
