// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A seat crossed by a slash, in an 18 by 19 box. The right-hand remains of armrest and cushion
 * start about 1.3 units past the slash, which keeps it readable.
 */
export const SeatNotAvailableFill18Icon = createIcon('SeatNotAvailableFill18Icon', 18, 19, 'M9.14 8L14.02 2.18A.5 .5 0 0 1 14.78 2.82L10.44 8L9.6 9L8.76 10L6.49 12.72L3.88 15.82A.5 .5 0 0 1 3.12 15.18L6.09 11.64L5.05 8.83A.5 .5 0 0 1 4.93 8.5L4 6V2.5A.5 .5 0 0 1 5 2.5V6L5.74 8H9.14ZM11.75 8H12.5A.5 .5 0 0 1 12.5 9H10.91L11.75 8ZM8.3 9H6.11L6.48 10H7.46L8.3 9ZM7.15 13.48A.75 .75 0 0 0 7.3 13.5H9V15H6.5A.5 .5 0 0 0 6.5 16H12.5A.5 .5 0 0 0 12.5 15H10V13.5H12.2A1.5 1.5 0 0 0 13.68 12.21L13.93 10.46A.4 .4 0 0 0 13.54 10H10.07L7.15 13.48Z', false);
