// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with hollow knobs, radius 3 outside and 2 inside. Holes share their
 * knobs' centres, the first near x 9.38, so a moved knob must take its hole along.
 */
export const FilterOutline30Icon = createIcon('FilterOutline30Icon', 30, 30, 'M4.5 8H6.42A3 3 0 0 0 12.33 8H25.5A.5 .5 0 0 0 25.5 7H12.33A3 3 0 0 0 6.42 7H4.5A.5 .5 0 0 0 4.5 8ZM9.38 5.5A2 2 0 0 0 9.38 9.5A2 2 0 0 0 9.38 5.5ZM4.5 15.5H17.67A3 3 0 0 0 23.58 15.5H25.5A.5 .5 0 0 0 25.5 14.5H23.58A3 3 0 0 0 17.67 14.5H4.5A.5 .5 0 0 0 4.5 15.5ZM18.63 15A2 2 0 0 1 22.63 15A2 2 0 0 1 18.63 15ZM4.5 23H9.54A3 3 0 0 0 15.46 23H25.5A.5 .5 0 0 0 25.5 22H15.46A3 3 0 0 0 9.54 22H4.5A.5 .5 0 0 0 4.5 23ZM12.5 20.5A2 2 0 0 0 12.5 24.5A2 2 0 0 0 12.5 20.5Z');
