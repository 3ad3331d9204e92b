// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a circular arrow with a 1-unit ring, between radii 7.5 and 6.5, around clock hands that
 * use the same subpath as HistoryFill18Icon.
 */
export const HistoryOutline18Icon = createIcon('HistoryOutline18Icon', 18, 18, 'M3.14 11.82A6.5 6.5 0 0 1 2.5 9A.5 .5 0 0 0 1.5 9A7.5 7.5 0 0 0 16.5 9.17A7.5 7.5 0 0 0 3.33 4.08L3.07 2.79A.5 .5 0 0 0 2.09 2.99L2.57 5.39L2.65 5.79H5.26A.5 .5 0 0 0 5.26 4.79H4.05A6.39 6.39 0 0 1 5.53 3.51A6.5 6.5 0 0 1 13.6 13.59A6.5 6.5 0 0 1 3.14 11.82ZM9.5 4V8.79L11.85 11.15A.5 .5 0 0 1 11.15 11.85L8.5 9.21V4A.5 .5 0 0 1 9.5 4Z');
