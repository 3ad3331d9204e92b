// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid pencil in three pieces; the neighbouring edges are offset by about .71 on each
 * axis, a 1-unit gap.
 */
export const EditFill24Icon = createIcon('EditFill24Icon', 24, 24, 'M4.5 14.79L9.21 19.5L19.5 9.21L14.79 4.5L4.5 14.79ZM15.5 3.79L20.21 8.5L20.79 7.91A2 2 0 0 0 20.79 5.09L18.91 3.21A2 2 0 0 0 16.09 3.21L15.5 3.79ZM8.34 20.04L3.96 15.66L3.01 20.4A.5 .5 0 0 0 3.6 20.99L8.34 20.04Z');
