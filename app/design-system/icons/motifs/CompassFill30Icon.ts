// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc of radius 12 around 15,15 with an N under a north pointer. The remaining ticks are
 * three units long and start two units inside the rim, for example x 5 to 8 in the west.
 */
export const CompassFill30Icon = createIcon('CompassFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM17.27 10.33L15.47 5.33A.5 .5 0 0 0 14.53 5.33L12.73 10.33A.5 .5 0 0 0 13.2 11H16.8A.5 .5 0 0 0 17.27 10.33ZM12.5 19.5V14A.5 .5 0 0 1 13.4 13.71L16.5 17.96V14A.5 .5 0 0 1 17.5 14V19.5A.5 .5 0 0 1 16.6 19.79L13.5 15.54V19.5A.5 .5 0 0 1 12.5 19.5ZM5 15A.5 .5 0 0 1 5.5 14.5H7.5A.5 .5 0 0 1 7.5 15.5H5.5A.5 .5 0 0 1 5 15ZM22.5 14.5A.5 .5 0 0 0 22.5 15.5H24.5A.5 .5 0 0 0 24.5 14.5H22.5ZM14.5 22.5A.5 .5 0 0 1 15.5 22.5V24.5A.5 .5 0 0 1 14.5 24.5V22.5Z');
