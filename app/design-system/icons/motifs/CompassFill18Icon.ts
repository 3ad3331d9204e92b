// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc of radius 7.5 around 9,9 holding an N, a pointer and three ticks. The pointer takes
 * the place of the north tick; the west and east ticks mirror each other.
 */
export const CompassFill18Icon = createIcon('CompassFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM10.3 5.96L9.37 3.51A.4 .4 0 0 0 8.63 3.51L7.7 5.96A.4 .4 0 0 0 8.07 6.5H9.93A.4 .4 0 0 0 10.3 5.96ZM7 12V8.5A.5 .5 0 0 1 7.88 8.17L10 10.65V8.5A.5 .5 0 0 1 11 8.5V12A.5 .5 0 0 1 10.12 12.33L8 9.85V12A.5 .5 0 0 1 7 12ZM3 9A.5 .5 0 0 1 3.5 8.5H4A.5 .5 0 0 1 4 9.5H3.5A.5 .5 0 0 1 3 9ZM14 8.5A.5 .5 0 0 0 14 9.5H14.5A.5 .5 0 0 0 14.5 8.5H14ZM8.5 14A.5 .5 0 0 1 9.5 14V14.5A.5 .5 0 0 1 8.5 14.5V14Z');
