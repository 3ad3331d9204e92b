// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The C's radii, 4.15 and 2.05, give a 2.1 stroke, the same as the W's width from 1.65 to 3.75 at
 * the top.
 */
export const ToiletFill24Icon = createIcon('ToiletFill24Icon', 24, 24, 'M19.03 14.05A2.05 2.05 0 0 0 20.67 13.23L22.35 14.49A4.15 4.15 0 0 1 14.88 12A4.15 4.15 0 0 1 22.35 9.51L20.67 10.77A2.05 2.05 0 0 0 16.98 12A2.05 2.05 0 0 0 19.03 14.05ZM1.65 7.9H3.75L5.32 12.81L6.89 7.9H8.99L10.56 12.81L12.12 7.9H14.22L11.61 16.1H9.51L7.94 11.19L6.37 16.1H4.27L1.65 7.9Z', false);
