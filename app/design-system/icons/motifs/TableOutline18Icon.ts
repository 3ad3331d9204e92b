// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The table top spans y 8 to 11 with y 9 to 10 cut out, leaving one-unit edges. A single support
 * curve remains between radii 4.5 and 3.5, and the cup is hollow too.
 */
export const TableOutline18Icon = createIcon('TableOutline18Icon', 18, 18, 'M14.5 2.5A.5 .5 0 0 1 15.5 2.5V15.5A.5 .5 0 0 1 14.5 15.5V15.47A4.45 4.45 0 0 1 13.34 15.18A4.5 4.5 0 0 1 10.5 11H3.25A1.25 1.25 0 0 1 2 9.75V8.5A.5 .5 0 0 1 2.5 8H5.5A1.5 1.5 0 0 1 4 6.5V4H8V4.28A1.25 1.25 0 0 1 9.5 5.5A1.25 1.25 0 0 1 7.98 6.72A1.5 1.5 0 0 1 6.5 8H14.5V2.5ZM11.5 11A3.5 3.5 0 0 0 14.5 14.46V11H11.5ZM11 10H14.5V9H3V9.75A.25 .25 0 0 0 3.25 10H11ZM5 5V6.5A.5 .5 0 0 0 5.5 7H6.5A.5 .5 0 0 0 7 6.5V5H5ZM8.25 5.75A.25 .25 0 0 1 8.25 5.25A.25 .25 0 0 1 8.25 5.75Z');
