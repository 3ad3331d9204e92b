// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Crossed-out seat whose slash is merged with the backrest contour. At y 11.5 the slash ends at x
 * 13.69 and the armrest resumes at 14.99, a gap of 1.3 units.
 */
export const SeatNotAvailableFill24Icon = createIcon('SeatNotAvailableFill24Icon', 24, 24, 'M8.3 11.5H12.39L18.52 4.18A.5 .5 0 0 1 19.28 4.82L13.69 11.5L12.85 12.5L11.6 14L9.25 16.8L5.88 20.82A.5 .5 0 0 1 5.12 20.18L8.85 15.72L7.6 12.33A.5 .5 0 0 1 7.48 12L6 8V3.5A.5 .5 0 0 1 7 3.5V8L8.3 11.5ZM14.99 11.5H16.9A.5 .5 0 0 1 16.9 12.5H14.16L14.99 11.5ZM10.29 14L11.55 12.5H8.66L9.22 14H10.29ZM9.97 17.5A.75 .75 0 0 0 10.04 17.5H13V20H9.5A.5 .5 0 0 0 9.5 21H17.5A.5 .5 0 0 0 17.5 20H14V17.5H16.2A1.5 1.5 0 0 0 17.68 16.21L17.93 14.46A.4 .4 0 0 0 17.54 14H12.9L9.97 17.5Z', false);
