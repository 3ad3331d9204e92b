// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two outward corner arrows, keeping 1-unit lines on the 30-unit canvas; the half-turn about
 * (15, 15) maps one onto the other.
 */
export const ExpandOutline30Icon = createIcon('ExpandOutline30Icon', 30, 30, 'M17.35 13.35L25 5.71V12A.5 .5 0 0 0 26 12V4.5A.5 .5 0 0 0 25.5 4H18A.5 .5 0 0 0 18 5H24.29L16.65 12.65A.5 .5 0 0 0 17.35 13.35ZM12.65 16.65L5 24.29V18A.5 .5 0 0 0 4 18V25.5A.5 .5 0 0 0 4.5 26H12A.5 .5 0 0 0 12 25H5.71L13.35 17.35A.5 .5 0 0 0 12.65 16.65Z');
