// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three slider rails with solid radius 2.5 knobs. Each rail stops where its edge meets the
 * circle: 7.5 - √(2.5² - .5²) ≈ 5.05 for the first.
 */
export const FilterFill24Icon = createIcon('FilterFill24Icon', 24, 24, 'M5.05 6.5H3.5A.5 .5 0 0 1 3.5 5.5H5.05A2.5 2.5 0 0 1 9.95 5.5H20.5A.5 .5 0 0 1 20.5 6.5H9.95A2.5 2.5 0 0 1 5.05 6.5ZM14.05 12.5H3.5A.5 .5 0 0 1 3.5 11.5H14.05A2.5 2.5 0 0 1 18.95 11.5H20.5A.5 .5 0 0 1 20.5 12.5H18.95A2.5 2.5 0 0 1 14.05 12.5ZM7.55 18.5H3.5A.5 .5 0 0 1 3.5 17.5H7.55A2.5 2.5 0 0 1 12.45 17.5H20.5A.5 .5 0 0 1 20.5 18.5H12.45A2.5 2.5 0 0 1 7.55 18.5Z');
