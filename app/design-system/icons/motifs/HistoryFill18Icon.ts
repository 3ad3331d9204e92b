// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a clock inside a circular arrow. The ring is 1.5 units thick, between radii 7.75 and 6.25
 * around (9, 9), and the hands are a separate subpath.
 */
export const HistoryFill18Icon = createIcon('HistoryFill18Icon', 18, 18, 'M3.37 11.71A6.25 6.25 0 0 1 2.75 9A.75 .75 0 0 0 1.25 9A7.75 7.75 0 0 0 16.75 9.17A7.75 7.75 0 0 0 4.86 2.45A7.85 7.85 0 0 0 3.48 3.56L3.32 2.74A.75 .75 0 0 0 1.85 3.04L2.33 5.44L2.45 6.04H5.26A.75 .75 0 0 0 5.26 4.54H4.62A6.18 6.18 0 0 1 5.66 3.72A6.25 6.25 0 0 1 13.42 13.42A6.25 6.25 0 0 1 3.37 11.71ZM9.5 4V8.79L11.85 11.15A.5 .5 0 0 1 11.15 11.85L8.5 9.21V4A.5 .5 0 0 1 9.5 4Z');
