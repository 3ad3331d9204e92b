// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the letters W and C with matching strokes: the C is 3.15 less 1.55, or 1.6, in a box 19
 * wide.
 */
export const ToiletFill18Icon = createIcon('ToiletFill18Icon', 19, 18, 'M14.73 10.55A1.55 1.55 0 0 0 15.97 9.93L17.25 10.89A3.15 3.15 0 0 1 11.58 9A3.15 3.15 0 0 1 17.25 7.11L15.97 8.07A1.55 1.55 0 0 0 13.18 9A1.55 1.55 0 0 0 14.73 10.55ZM1.75 5.9H3.35L4.48 9.53L5.62 5.9H7.22L8.35 9.53L9.48 5.9H11.08L9.15 12.1H7.55L6.42 8.47L5.28 12.1H3.68L1.75 5.9Z', false);
