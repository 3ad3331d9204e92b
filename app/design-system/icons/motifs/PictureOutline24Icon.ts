// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The ridge is the strip left between the sky opening and the lower opening. Their edges lie 1.41
 * apart vertically, as in 12.5 and 13.91, which on a 45 degree slope gives a line about one unit
 * thick.
 */
export const PictureOutline24Icon = createIcon('PictureOutline24Icon', 24, 24, 'M3.44 3.44A1.5 1.5 0 0 0 3 4.5V19.5A1.5 1.5 0 0 0 4.5 21H19.5A1.5 1.5 0 0 0 21 19.5V4.5A1.5 1.5 0 0 0 19.5 3H4.5A1.5 1.5 0 0 0 3.44 3.44ZM17.21 9.5L20 12.29V4.5A.5 .5 0 0 0 19.5 4H4.5A.5 .5 0 0 0 4 4.5V15.29L6.79 12.5A1 1 0 0 1 8.21 12.5L10.5 14.79L15.79 9.5A1 1 0 0 1 17.21 9.5ZM7 8.5A2.5 2.5 0 0 1 12 8.5A2.5 2.5 0 0 1 7 8.5ZM8.11 9.05A1.5 1.5 0 0 1 10.89 7.95A1.5 1.5 0 0 1 8.11 9.05ZM4 19.5V16.7L6.79 13.91A1 1 0 0 1 8.21 13.91L10.5 16.2L15.79 10.91A1 1 0 0 1 17.21 10.91L20 13.7V19.5A.5 .5 0 0 1 19.5 20H4.5A.5 .5 0 0 1 4 19.5Z');
