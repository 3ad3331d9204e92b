// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Both layers are mirrored about x 12, as in 4.19 + 19.81 = 24. The band's .5 radius ends make it
 * one unit thick.
 */
export const SatelliteFill24Icon = createIcon('SatelliteFill24Icon', 24, 24, 'M12.49 2.83A.75 .75 0 0 0 11.51 2.83L4.01 9.4A.75 .75 0 0 0 4.01 10.52L11.51 17.09A.75 .75 0 0 0 12.49 17.09L19.99 10.52A.75 .75 0 0 0 19.99 9.4L12.49 2.83ZM4.19 13.41L12 20.24L19.81 13.41A.5 .5 0 0 1 20.47 14.17L12.66 20.99A1 1 0 0 1 11.34 20.99L3.53 14.17A.5 .5 0 0 1 4.19 13.41Z');
