// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A sleeper in bed under two Z shapes. The head is part of the bed contour, its ends at x 6.93 and
 * 7.07 meeting the base at y 18; a half-unit slot lightens the base.
 */
export const SleepFill24Icon = createIcon('SleepFill24Icon', 24, 24, 'M10.5 3H14.5A.5 .5 0 0 1 14.85 3.85L11.71 7H14.5A.5 .5 0 0 1 14.5 8H10.5A.5 .5 0 0 1 10.15 7.15L13.29 4H10.5A.5 .5 0 0 1 10.5 3ZM8 8H5.5A.5 .5 0 0 0 5.5 9H6.79L5.15 10.65A.5 .5 0 0 0 5.5 11.5H8A.5 .5 0 0 0 8 10.5H6.71L8.35 8.85A.5 .5 0 0 0 8 8ZM16 12H10.5A.5 .5 0 0 0 10 12.5V18H7.07A2.5 2.5 0 0 0 7 13A2.5 2.5 0 0 0 6.93 18H4V13.5A.5 .5 0 0 0 3 13.5V20.5A.5 .5 0 0 0 3.5 21H20.5A.5 .5 0 0 0 21 20.5V18.5A.5 .5 0 0 0 20.5 18H20V16A4 4 0 0 0 16 12ZM7 14A1.5 1.5 0 0 0 7 17A1.5 1.5 0 0 0 7 14ZM4 19.5V20H20V19.5H4Z');
