// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The box is 25 wide, where the filled form uses 24. The stroke is 1.5 in both letters, 4.15 less
 * 2.65 for the C.
 */
export const ToiletOutline24Icon = createIcon('ToiletOutline24Icon', 25, 24, 'M19.13 14.65A2.65 2.65 0 0 0 21.25 13.59L22.45 14.49A4.15 4.15 0 0 1 14.98 12A4.15 4.15 0 0 1 22.45 9.51L21.25 10.41A2.65 2.65 0 0 0 16.48 12A2.65 2.65 0 0 0 19.13 14.65ZM2.55 7.9H4.05L5.87 13.71L7.69 7.9H9.19L11.01 13.71L12.82 7.9H14.32L11.76 16.1H10.26L8.44 10.29L6.62 16.1H5.12L2.55 7.9Z', false);
