// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Speaker outline symmetric about y 9. Two holes hollow the cone and box, and the strip between x
 * 5.5 and 6.5 divides them.
 */
export const SoundOnOutline18Icon = createIcon('SoundOnOutline18Icon', 18, 18, 'M2.5 7.5A1.25 1.25 0 0 1 3.75 6.25H5.5L6.5 5.88L11.66 3.99A1 1 0 0 1 13 4.93V13.07A1 1 0 0 1 11.66 14.01L6.5 12.12L5.5 11.75H3.75A1.25 1.25 0 0 1 2.5 10.5V7.5ZM6.5 11.05L12 13.07V4.93L6.5 6.95V11.05ZM5.5 7.25V10.75H3.75A.25 .25 0 0 1 3.5 10.5V7.5A.25 .25 0 0 1 3.75 7.25H5.5Z');
