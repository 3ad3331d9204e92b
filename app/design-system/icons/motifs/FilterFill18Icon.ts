// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with solid knobs of radius 2 centred at x 5.5, 12.5 and 7.5; rail and
 * knob share one contour.
 */
export const FilterFill18Icon = createIcon('FilterFill18Icon', 18, 18, 'M3.56 5H2.5A.5 .5 0 0 1 2.5 4H3.56A2 2 0 0 1 7.44 4H15.5A.5 .5 0 0 1 15.5 5H7.44A2 2 0 0 1 3.56 5ZM10.56 9.5H2.5A.5 .5 0 0 1 2.5 8.5H10.56A2 2 0 0 1 14.44 8.5H15.5A.5 .5 0 0 1 15.5 9.5H14.44A2 2 0 0 1 10.56 9.5ZM5.56 14H2.5A.5 .5 0 0 1 2.5 13H5.56A2 2 0 0 1 9.44 13H15.5A.5 .5 0 0 1 15.5 14H9.44A2 2 0 0 1 5.56 14Z');
