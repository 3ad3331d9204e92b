// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid pencil in three separate pieces, the shaft, end cap and tip, with 1-unit diagonal
 * gaps between them.
 */
export const EditFill18Icon = createIcon('EditFill18Icon', 18, 18, 'M3.5 10.79L7.21 14.5L15 6.71L11.29 3L3.5 10.79ZM12 2.29L15.71 6L16.06 5.65A1.63 1.63 0 0 0 16.06 3.35L14.65 1.94A1.62 1.62 0 0 0 12.35 1.94L12 2.29ZM6.35 15.05L2.95 11.65L2.01 15.38A.5 .5 0 0 0 2.62 15.99L6.35 15.05Z');
