// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Below the diamond, the band's upper edge meets in a sharp point at (15, 25.64), while its lower
 * edge is rounded with radius 1.
 */
export const SatelliteFill30Icon = createIcon('SatelliteFill30Icon', 30, 30, 'M15.49 3.43A.75 .75 0 0 0 14.51 3.43L4.85 11.89A.75 .75 0 0 0 4.85 13.01L14.51 21.47A.75 .75 0 0 0 15.49 21.47L25.15 13.01A.75 .75 0 0 0 25.15 11.89L15.49 3.43ZM5.03 16.92L15 25.64L24.97 16.92A.5 .5 0 0 1 25.63 17.68L15.66 26.39A1 1 0 0 1 14.34 26.39L4.37 17.68A.5 .5 0 0 1 5.03 16.92Z');
