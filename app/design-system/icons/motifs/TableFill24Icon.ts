// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * One outline joins the upright bar, table top and cup. The later subpaths cut out the cup's
 * inside, the handle hole and two openings that leave curved support lines one unit wide.
 */
export const TableFill24Icon = createIcon('TableFill24Icon', 24, 24, 'M19.5 3A.5 .5 0 0 0 19 3.5V10.5H9A1.5 1.5 0 0 0 10.49 9.16A1.5 1.5 0 0 0 12.06 6.69A1.5 1.5 0 0 0 10.5 6.34V6H5.5V9A1.5 1.5 0 0 0 7 10.5H3.5A.5 .5 0 0 0 3 11V13A1.5 1.5 0 0 0 4.5 14.5H13.5A6 6 0 0 0 19 20.48V20.5A.5 .5 0 0 0 20 20.5V3.5A.5 .5 0 0 0 19.5 3ZM19 17.46V14.5H16.5A3 3 0 0 0 19 17.46ZM15.5 14.5H14.5A5 5 0 0 0 19 19.48V18.47A3.95 3.95 0 0 1 18.03 18.22A4 4 0 0 1 15.5 14.5ZM6.5 9V7H9.5V9A.5 .5 0 0 1 9 9.5H7A.5 .5 0 0 1 6.5 9ZM10.5 7.75A.5 .5 0 0 0 11.5 7.75A.5 .5 0 0 0 10.5 7.75Z');
