// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The inner contour runs opposite to the outer one, so the arrow stays hollow under both the
 * nonzero and even-odd rules.
 */
export const PositionOutline24Icon = createIcon('PositionOutline24Icon', 24, 24, 'M19.19 4.54A.5 .5 0 0 0 18.81 4.54L3.31 11.04A.5 .5 0 0 0 3.32 11.97L9.59 14.41L12.03 20.68A.5 .5 0 0 0 12.96 20.69L19.46 5.19A.5 .5 0 0 0 19.19 4.54ZM4.83 11.48L18.07 5.93L12.52 19.17L10.36 13.64L4.83 11.48Z');
