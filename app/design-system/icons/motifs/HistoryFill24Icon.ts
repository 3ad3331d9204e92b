// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws clock hands inside a circular arrow whose ring is 2 units thick, between radii 9.5 and
 * 7.5. The arrowhead sits at upper left.
 */
export const HistoryFill24Icon = createIcon('HistoryFill24Icon', 24, 24, 'M5.24 15.25A7.5 7.5 0 0 1 4.5 12A1 1 0 0 0 2.5 12A9.5 9.5 0 0 0 21.5 12.21A9.5 9.5 0 0 0 6.92 3.97A9.64 9.64 0 0 0 5.35 5.21L5.23 4.6A1 1 0 0 0 3.27 4.99L3.81 7.69L3.97 8.5H7.49A1 1 0 0 0 7.49 6.5H6.9A7.45 7.45 0 0 1 17.31 17.3A7.5 7.5 0 0 1 5.24 15.25ZM12.5 6V11.79L15.85 15.15A.5 .5 0 0 1 15.15 15.85L11.5 12.21V6A.5 .5 0 0 1 12.5 6Z');
