// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOnFill18Icon = createIcon('SoundOnFill18Icon', 18, 18, 'M11.61 4.09L6.5 6.25V11.75L11.61 13.91A1 1 0 0 0 13 12.99V5.01A1 1 0 0 0 11.61 4.09ZM2.87 6.62A1.25 1.25 0 0 0 2.5 7.5V10.5A1.25 1.25 0 0 0 3.75 11.75H5.5V6.25H3.75A1.25 1.25 0 0 0 2.87 6.62Z');
