// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A muted speaker: the upper cone is fused with the slash, while the lower cone starts about 1.5
 * units beneath it at x 13.
 */
export const SoundOffFill18Icon = createIcon('SoundOffFill18Icon', 18, 18, 'M14.13 2.17L12.42 4.1A1 1 0 0 0 11.61 4.09L6.5 6.25V10.79L2.63 15.17A.5 .5 0 0 0 3.37 15.83L6.85 11.9L13 4.95L14.87 2.83A.5 .5 0 0 0 14.13 2.17ZM2.5 7.5A1.25 1.25 0 0 1 3.75 6.25H5.5V11.75H3.75A1.25 1.25 0 0 1 2.5 10.5V7.5ZM13 6.46L7.82 12.31L11.61 13.91A1 1 0 0 0 13 12.99V6.46Z');
