// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOnFill30Icon = createIcon('SoundOnFill30Icon', 30, 30, 'M19.61 6.6L10.5 10.5V19.5L19.61 23.4A1 1 0 0 0 21 22.48V7.52A1 1 0 0 0 19.61 6.6ZM6.25 10.5A1.75 1.75 0 0 0 4.5 12.25V17.75A1.75 1.75 0 0 0 6.25 19.5H9.5V10.5H6.25Z');
