// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a straight-mouthed face in one path. Both ring circles, radii 9 and 8, run clockwise, so
 * the ring opens under even-odd filling but not nonzero.
 */
export const NeutralOutline24Icon = createIcon('NeutralOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM7.42 9.72A1.3 1.3 0 0 0 9.58 9.72A.5 .5 0 0 1 10.42 10.28A2.3 2.3 0 0 1 6.58 10.28A.5 .5 0 0 1 7.42 9.72ZM16.58 9.72A1.3 1.3 0 0 1 14.42 9.72A.5 .5 0 0 0 13.58 10.28A2.3 2.3 0 0 0 17.42 10.28A.5 .5 0 0 0 16.58 9.72ZM8 15.5A.5 .5 0 0 1 8.5 15H15.5A.5 .5 0 0 1 15.5 16H8.5A.5 .5 0 0 1 8 15.5Z');
