// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The tail joins x 21 to x 20 at y 12, the points where the radius 9 and 8 circles meet the centre
 * line.
 */
export const RefreshOutline24Icon = createIcon('RefreshOutline24Icon', 24, 24, 'M15.32 6.81H18.73L18.81 6.41L19.41 3.41A.5 .5 0 0 0 18.43 3.21L18.01 5.3A8.87 8.87 0 0 0 15.52 3.72A9 9 0 0 0 6.09 18.79A9 9 0 0 0 21 12A.5 .5 0 0 0 20 12A8 8 0 0 1 4.53 14.87A8 8 0 0 1 17.07 5.81H15.32A.5 .5 0 0 0 15.32 6.81Z');
