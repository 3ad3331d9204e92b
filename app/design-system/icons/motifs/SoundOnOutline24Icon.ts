// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined speaker, mirrored about y 12; the holes stop at x 7.5 and resume at 8.5 to leave a
 * dividing wall.
 */
export const SoundOnOutline24Icon = createIcon('SoundOnOutline24Icon', 24, 24, 'M3.5 10A1.5 1.5 0 0 1 5 8.5H7.5L8.5 8.13L15.65 5.5A1 1 0 0 1 17 6.43V17.57A1 1 0 0 1 15.65 18.5L8.5 15.87L7.5 15.5H5A1.5 1.5 0 0 1 3.5 14V10ZM8.5 14.8L16 17.57V6.43L8.5 9.2V14.8ZM7.5 9.5V14.5H5A.5 .5 0 0 1 4.5 14V10A.5 .5 0 0 1 5 9.5H7.5Z');
