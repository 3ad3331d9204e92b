// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with hollow knobs, radius 2 outside and 1 inside. The first and third
 * holes wind the same way as their rails, so they need an even-odd fill.
 */
export const FilterOutline18Icon = createIcon('FilterOutline18Icon', 18, 18, 'M2.5 5H3.56A2 2 0 0 0 7.44 5H15.5A.5 .5 0 0 0 15.5 4H7.44A2 2 0 0 0 3.56 4H2.5A.5 .5 0 0 0 2.5 5ZM5.5 3.5A1 1 0 0 0 5.5 5.5A1 1 0 0 0 5.5 3.5ZM2.5 9.5H10.56A2 2 0 0 0 14.44 9.5H15.5A.5 .5 0 0 0 15.5 8.5H14.44A2 2 0 0 0 10.56 8.5H2.5A.5 .5 0 0 0 2.5 9.5ZM11.5 9A1 1 0 0 1 13.5 9A1 1 0 0 1 11.5 9ZM2.5 14H5.56A2 2 0 0 0 9.44 14H15.5A.5 .5 0 0 0 15.5 13H9.44A2 2 0 0 0 5.56 13H2.5A.5 .5 0 0 0 2.5 14ZM7.5 12.5A1 1 0 0 0 7.5 14.5A1 1 0 0 0 7.5 12.5Z');
