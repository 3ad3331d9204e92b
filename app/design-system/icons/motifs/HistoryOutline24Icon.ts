// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws clock hands inside a circular arrow with a 1-unit ring, between radii 9 and 8. The hands
 * meet near the centre (12, 12).
 */
export const HistoryOutline24Icon = createIcon('HistoryOutline24Icon', 24, 24, 'M4.79 15.47A8 8 0 0 1 4 12A.5 .5 0 0 0 3 12A9 9 0 0 0 21 12.2A9 9 0 0 0 5.06 6.27L4.83 5.15A.5 .5 0 0 0 3.85 5.34L4.38 8H7.04A.5 .5 0 0 0 7.04 7H5.76A7.87 7.87 0 0 1 7.72 5.24A8 8 0 0 1 17.66 17.65A8 8 0 0 1 4.79 15.47ZM12.5 5.5V11.79L15.85 15.15A.5 .5 0 0 1 15.15 15.85L11.5 12.21V5.5A.5 .5 0 0 1 12.5 5.5Z');
