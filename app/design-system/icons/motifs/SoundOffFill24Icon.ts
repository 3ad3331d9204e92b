// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Slashed speaker in three pieces: cone top with slash, cone bottom, and box, the box one unit
 * left of the cone.
 */
export const SoundOffFill24Icon = createIcon('SoundOffFill24Icon', 24, 24, 'M18.63 3.17L16.47 5.61A1 1 0 0 0 15.62 5.57L8.5 8.5V14.64L3.63 20.17A.5 .5 0 0 0 4.37 20.83L8.92 15.67L19.37 3.83A.5 .5 0 0 0 18.63 3.17ZM17 8.03L9.9 16.08L15.62 18.43A1 1 0 0 0 17 17.51V8.03ZM3.5 10A1.5 1.5 0 0 1 5 8.5H7.5V15.5H5A1.5 1.5 0 0 1 3.5 14V10Z');
