// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A larger inner radius thins the C to 3.15 less 2.05, or 1.1, matching the W; the box is 19 wide,
 * not 18.
 */
export const ToiletOutline18Icon = createIcon('ToiletOutline18Icon', 19, 18, 'M14.43 11.05A2.05 2.05 0 0 0 16.07 10.23L16.95 10.89A3.15 3.15 0 0 1 11.28 9A3.15 3.15 0 0 1 16.95 7.11L16.07 7.77A2.05 2.05 0 0 0 12.38 9A2.05 2.05 0 0 0 14.43 11.05ZM2.05 5.9H3.15L4.51 10.31L5.87 5.9H6.97L8.33 10.31L9.68 5.9H10.78L8.88 12.1H7.78L6.42 7.69L5.06 12.1H3.96L2.05 5.9Z', false);
