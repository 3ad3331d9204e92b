// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a circular arrow with a 1-unit ring, between radii 12 and 11, around clock hands that use
 * the same subpath as HistoryFill30Icon.
 */
export const HistoryOutline30Icon = createIcon('HistoryOutline30Icon', 30, 30, 'M5.05 19.7A11 11 0 0 1 4 15A.5 .5 0 0 0 3 15A12 12 0 0 0 26.96 15.96A12 12 0 0 0 6.23 6.81L5.83 4.82A.5 .5 0 0 0 4.85 5.02L5.45 8.02L5.53 8.42H8.94A.5 .5 0 0 0 8.94 7.42H7.03A10.84 10.84 0 0 1 10.05 5.17A11 11 0 0 1 22.45 23.1A11 11 0 0 1 5.05 19.7ZM15.5 6.5V14.79L19.35 18.65A.5 .5 0 0 1 18.65 19.35L14.5 15.21V6.5A.5 .5 0 0 1 15.5 6.5Z');
