// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Desktop monitor in two solids, parted by a gap from y=11 to 12; the lower one includes the
 * stand, whose neck is hollowed.
 */
export const PcFill18Icon = createIcon('PcFill18Icon', 18, 18, 'M1.37 3.37A1.25 1.25 0 0 0 1 4.25V11H17V4.25A1.25 1.25 0 0 0 15.75 3H2.25A1.25 1.25 0 0 0 1.37 3.37ZM17 12H1V12.75A1.25 1.25 0 0 0 2.25 14H6.91L6.71 15H5.5A.5 .5 0 0 0 5.5 16H12.5A.5 .5 0 0 0 12.5 15H11.29L11.09 14H15.75A1.25 1.25 0 0 0 17 12.75V12ZM10.29 15L10.09 14H7.91L7.71 15H10.29Z');
