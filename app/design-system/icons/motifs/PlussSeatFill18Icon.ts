// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The seat is one contour; the table top, the shape standing on it and the upright at x 15 to 16
 * form another. The final subpath opens the bracket under the table.
 */
export const PlussSeatFill18Icon = createIcon('PlussSeatFill18Icon', 18, 18, 'M2.5 2A.5 .5 0 0 0 2 2.5V6L4.59 13.01A.75 .75 0 0 0 5.3 13.5H7V15H5A.5 .5 0 0 0 5 16H10A.5 .5 0 0 0 10 15H8V13.5H9.2A1.5 1.5 0 0 0 10.68 12.21L10.93 10.46A.4 .4 0 0 0 10.54 10H4.48L3 6V2.5A.5 .5 0 0 0 2.5 2ZM15 3.5A.5 .5 0 0 1 16 3.5V12.5A.5 .5 0 0 1 15 12.5V10.5A2 2 0 0 1 13 8.5V8H8A.5 .5 0 0 1 8 7H9.75A1.25 1.25 0 0 1 9.5 6.25V4.5H12.5V6.25A1.25 1.25 0 0 1 12.25 7H15V3.5ZM15 8V9.5A1 1 0 0 1 14 8.5V8H15Z');
