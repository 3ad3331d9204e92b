// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with solid radius 3 knobs; the 1-unit rails break at the circle, about
 * 2.96 units either side of its centre.
 */
export const FilterFill30Icon = createIcon('FilterFill30Icon', 30, 30, 'M6.42 8H4.5A.5 .5 0 0 1 4.5 7H6.42A3 3 0 0 1 12.33 7H25.5A.5 .5 0 0 1 25.5 8H12.33A3 3 0 0 1 6.42 8ZM17.67 15.5H4.5A.5 .5 0 0 1 4.5 14.5H17.67A3 3 0 0 1 23.58 14.5H25.5A.5 .5 0 0 1 25.5 15.5H23.58A3 3 0 0 1 17.67 15.5ZM9.54 23H4.5A.5 .5 0 0 1 4.5 22H9.54A3 3 0 0 1 15.46 22H25.5A.5 .5 0 0 1 25.5 23H15.46A3 3 0 0 1 9.54 23Z');
