// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws clock hands inside a circular arrow, with a 2-unit ring between radii 12.5 and 10.5. The
 * hands stay thinner, at 1 unit with round tips.
 */
export const HistoryFill30Icon = createIcon('HistoryFill30Icon', 30, 30, 'M5.51 19.48A10.5 10.5 0 0 1 4.5 15A1 1 0 0 0 2.5 15A12.5 12.5 0 0 0 27.46 16A12.5 12.5 0 0 0 6.53 5.8L6.22 4.22A1 1 0 0 0 4.26 4.62L4.96 8.12L5.12 8.92H9.44A1 1 0 0 0 9.44 6.92H8.29A10.37 10.37 0 0 1 10.28 5.62A10.5 10.5 0 0 1 22.11 22.73A10.5 10.5 0 0 1 5.51 19.48ZM15.5 6.5V14.79L19.35 18.65A.5 .5 0 0 1 18.65 19.35L14.5 15.21V6.5A.5 .5 0 0 1 15.5 6.5Z');
