// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a dumbbell as one closed outline, where a 1-unit bar (y 8.5 to 9.5) joins the stepped
 * weights.
 */
export const GymFill18Icon = createIcon('GymFill18Icon', 18, 18, 'M3.44 3.94A1.5 1.5 0 0 0 3 5V5.59A1.5 1.5 0 0 0 1 7V11A1.5 1.5 0 0 0 3 12.41V13A1.5 1.5 0 0 0 6 13V9.5H12V13A1.5 1.5 0 0 0 15 13V12.41A1.5 1.5 0 0 0 17 11V7A1.5 1.5 0 0 0 15 5.59V5A1.5 1.5 0 0 0 12 5V8.5H6V5A1.5 1.5 0 0 0 3.44 3.94Z');
