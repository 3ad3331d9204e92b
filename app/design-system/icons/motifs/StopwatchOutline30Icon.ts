// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Stopwatch outline: the stem joins a ring of radii 10 and 9 about 15, 18, while the side button
 * and upright hand are separate solid pieces.
 */
export const StopwatchOutline30Icon = createIcon('StopwatchOutline30Icon', 30, 30, 'M17.66 3H12.34A.5 .5 0 0 0 12.34 4H14.5V7.82A.5 .5 0 0 0 14.54 8.01A10 10 0 0 0 15 28A10 10 0 0 0 15.46 8.01A.5 .5 0 0 0 15.5 7.82V4H17.66A.5 .5 0 0 0 17.66 3ZM22.21 7.96L23.73 9.64A.5 .5 0 0 1 22.99 10.32L21.47 8.64A.5 .5 0 0 1 22.21 7.96ZM6 18A9 9 0 0 0 24 18A9 9 0 0 0 6 18ZM15.5 13.1V18.14A.5 .5 0 0 1 14.5 18.14V13.1A.5 .5 0 0 1 15.5 13.1Z');
