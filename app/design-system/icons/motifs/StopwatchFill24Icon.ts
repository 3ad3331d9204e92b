// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid stopwatch with a crown and two slanted side lugs. Hub and hand form one hole, and a radius
 * 0.5 dot inside it turns solid again; a small window opens the crown's stem.
 */
export const StopwatchFill24Icon = createIcon('StopwatchFill24Icon', 24, 24, 'M9.5 2A.5 .5 0 0 1 10 1.5H14A.5 .5 0 0 1 14 2.5H13.5V3.63A8.5 8.5 0 0 1 17.26 5.32L18.01 4.58L19.42 5.99L18.68 6.74A8.5 8.5 0 0 1 5.99 18.01A8.5 8.5 0 0 1 5.32 6.74L4.58 5.99L5.99 4.58L6.74 5.32A8.5 8.5 0 0 1 10.5 3.63V2.5H10A.5 .5 0 0 1 9.5 2ZM11.5 2.5V3.5H11.78A8.5 8.5 0 0 1 12.22 3.5H12.5V2.5H11.5ZM16.33 8.38L13.35 11.35A1.5 1.5 0 0 1 12 13.5A1.5 1.5 0 0 1 12 10.5A1.5 1.5 0 0 1 12.65 10.65L15.62 7.67A.5 .5 0 0 1 16.33 8.38ZM12 11.5A.5 .5 0 0 0 12 12.5A.5 .5 0 0 0 12 11.5Z');
