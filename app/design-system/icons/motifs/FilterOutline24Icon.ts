// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with hollow knobs. The outer radius of 2.5 less the hole's 1.5 leaves a
 * ring as thick as the rail, 1 unit, so change both radii together to keep the weight even.
 */
export const FilterOutline24Icon = createIcon('FilterOutline24Icon', 24, 24, 'M3.5 6.5H5.05A2.5 2.5 0 0 0 9.95 6.5H20.5A.5 .5 0 0 0 20.5 5.5H9.95A2.5 2.5 0 0 0 5.05 5.5H3.5A.5 .5 0 0 0 3.5 6.5ZM7.5 4.5A1.5 1.5 0 0 0 7.5 7.5A1.5 1.5 0 0 0 7.5 4.5ZM3.5 12.5H14.05A2.5 2.5 0 0 0 18.95 12.5H20.5A.5 .5 0 0 0 20.5 11.5H18.95A2.5 2.5 0 0 0 14.05 11.5H3.5A.5 .5 0 0 0 3.5 12.5ZM15 12A1.5 1.5 0 0 1 18 12A1.5 1.5 0 0 1 15 12ZM3.5 18.5H7.55A2.5 2.5 0 0 0 12.45 18.5H20.5A.5 .5 0 0 0 20.5 17.5H12.45A2.5 2.5 0 0 0 7.55 17.5H3.5A.5 .5 0 0 0 3.5 18.5ZM10 16.5A1.5 1.5 0 0 0 10 19.5A1.5 1.5 0 0 0 10 16.5Z');
