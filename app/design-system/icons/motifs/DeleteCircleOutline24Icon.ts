// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ring between radii 9 and 8 around the same cross as the 24-unit fill version. Here the
 * cross is painted, being the third nested outline under an even-odd fill.
 */
export const DeleteCircleOutline24Icon = createIcon('DeleteCircleOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM9.35 8.65L12 11.29L14.65 8.65A.5 .5 0 0 1 15.35 9.35L12.71 12L15.35 14.65A.5 .5 0 0 1 14.65 15.35L12 12.71L9.35 15.35A.5 .5 0 0 1 8.65 14.65L11.29 12L8.65 9.35A.5 .5 0 0 1 9.35 8.65Z');
