// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Reversing either contour would make the hollow depend on even-odd filling. At the notch, (11.59,
 * 18.41) and (12.36, 17.64) set the line width.
 */
export const PositionOutline30Icon = createIcon('PositionOutline30Icon', 30, 30, 'M25.2 4.54A.5 .5 0 0 0 24.8 4.54L3.3 14.04A.5 .5 0 0 0 3.31 14.96L11.59 18.41L15.04 26.69A.5 .5 0 0 0 15.96 26.7L25.46 5.2A.5 .5 0 0 0 25.2 4.54ZM4.77 14.49L24.02 5.98L15.51 25.23L12.36 17.64L4.77 14.49Z');
