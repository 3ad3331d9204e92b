// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Only the upper layer is hollow; its inner diamond runs against the outer contour, so the opening
 * holds under either fill rule. The lower band stays solid.
 */
export const SatelliteOutline24Icon = createIcon('SatelliteOutline24Icon', 24, 24, 'M12.49 2.83L19.99 9.4A.75 .75 0 0 1 19.99 10.52L12.49 17.09A.75 .75 0 0 1 11.51 17.09L4.01 10.52A.75 .75 0 0 1 4.01 9.4L11.51 2.83A.75 .75 0 0 1 12.49 2.83ZM12 3.73L4.88 9.96L12 16.19L19.12 9.96L12 3.73ZM4.19 13.41L12 20.24L19.81 13.41A.5 .5 0 0 1 20.47 14.17L12.66 20.99A1 1 0 0 1 11.34 20.99L3.53 14.17A.5 .5 0 0 1 4.19 13.41Z');
