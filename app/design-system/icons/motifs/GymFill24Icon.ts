// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a dumbbell with a 1-unit slot along its bar. Both contours run the same way, so the slot
 * needs even-odd filling.
 */
export const GymFill24Icon = createIcon('GymFill24Icon', 24, 24, 'M6.25 5A1.75 1.75 0 0 0 4.5 6.75V7.59A1.5 1.5 0 0 0 2.5 9V15A1.5 1.5 0 0 0 4.5 16.41V17.25A1.75 1.75 0 0 0 8 17.25V13.5H16V17.25A1.75 1.75 0 0 0 19.5 17.25V16.41A1.5 1.5 0 0 0 21.5 15V9A1.5 1.5 0 0 0 19.5 7.59V6.75A1.75 1.75 0 0 0 16 6.75V10.5H8V6.75A1.75 1.75 0 0 0 6.25 5ZM8 11.5V12.5H16V11.5H8Z');
