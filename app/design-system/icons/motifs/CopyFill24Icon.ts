// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid front sheet and the visible strip of one behind it. A gap of 1.6 separates them,
 * from x 16.16 to 17.76 and y 4.8 to 6.4.
 */
export const CopyFill24Icon = createIcon('CopyFill24Icon', 24, 24, 'M7.84 3.5A1.5 1.5 0 0 1 9.34 2H15.64A.5 .5 0 0 1 15.99 2.14L19.85 5.85A.5 .5 0 0 1 20 6.21V16.1A1.5 1.5 0 0 1 18.5 17.6H17.76V9.2L13.6 4.8H7.84V3.5ZM5.5 6.4A1.5 1.5 0 0 0 4 7.9V20.5A1.5 1.5 0 0 0 5.5 22H14.66A1.5 1.5 0 0 0 16.16 20.5V10.61A.5 .5 0 0 0 16.01 10.25L12.15 6.54A.5 .5 0 0 0 11.8 6.4H5.5Z');
