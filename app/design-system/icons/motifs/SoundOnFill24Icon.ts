// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOnFill24Icon = createIcon('SoundOnFill24Icon', 24, 24, 'M15.62 5.57L8.5 8.5V15.5L15.62 18.43A1 1 0 0 0 17 17.51V6.49A1 1 0 0 0 15.62 5.57ZM5 8.5A1.5 1.5 0 0 0 3.5 10V14A1.5 1.5 0 0 0 5 15.5H7.5V8.5H5Z');
