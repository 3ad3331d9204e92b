// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 24-unit map pin with a 1-unit line: the top arcs have radius 8 and 7, and the ring
 * around (12, 9.5) lies between radius 4.5 and 3.5.
 */
export const DestinationOutline24Icon = createIcon('DestinationOutline24Icon', 24, 24, 'M4 10A8 8 0 0 1 20 10C20 14.4 15.92 19.82 12 22.62C8.08 19.82 4 14.4 4 10ZM5.63 13.08Q5 11.41 5 10A7 7 0 0 1 19 10Q19 11.41 18.37 13.08Q17.76 14.68 16.64 16.35A21.8 21.8 0 0 1 14.18 19.39Q13.11 20.51 12 21.37Q10.89 20.51 9.82 19.39A22.66 22.66 0 0 1 7.36 16.35Q6.24 14.68 5.63 13.08ZM7.5 9.5A4.5 4.5 0 0 1 16.5 9.5A4.5 4.5 0 0 1 7.5 9.5ZM8.5 9.5A3.5 3.5 0 0 1 15.5 9.5A3.5 3.5 0 0 1 8.5 9.5Z');
