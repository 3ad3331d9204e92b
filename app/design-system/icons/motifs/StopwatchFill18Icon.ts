// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A solid stopwatch with its crown in the same contour; hub and hand are cut out together as one
 * hole.
 */
export const StopwatchFill18Icon = createIcon('StopwatchFill18Icon', 18, 18, 'M7.25 1A.5 .5 0 0 1 7.75 .5H10.25A.5 .5 0 0 1 10.25 1.5H9.5V2.02A7 7 0 0 1 9 16A7 7 0 0 1 8.5 2.02V1.5H7.75A.5 .5 0 0 1 7.25 1ZM10 9A1 1 0 0 0 9.97 8.74L12.56 6.14A.5 .5 0 0 0 11.86 5.44L9.26 8.03A1 1 0 0 0 8 9A1 1 0 0 0 10 9Z');
