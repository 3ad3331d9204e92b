// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid seat above a separate frame of back rail, post and foot. The seat ends at y 14 and
 * the frame's crossbar starts at y 15, so a one-unit gap parts them.
 */
export const ChildSeatFill24Icon = createIcon('ChildSeatFill24Icon', 24, 24, 'M6.82 3.23A.53 .53 0 0 0 6.76 3.71L10.33 13.65A.53 .53 0 0 0 10.83 14H17.47A.53 .53 0 0 0 18 13.47V10.94A1.33 1.33 0 0 0 16.46 9.63L12.81 10.21A.4 .4 0 0 1 12.37 9.95L11.44 7.36A.53 .53 0 0 1 11.54 6.83L12.08 6.21A1.07 1.07 0 0 0 12.29 5.17L11.93 4.09A1.6 1.6 0 0 0 10.41 3H7.26A.53 .53 0 0 0 6.82 3.23ZM5.97 4.73L9.71 15H17A.5 .5 0 0 1 17 16H13.3V20H15.8A.5 .5 0 0 1 15.8 21H9.8A.5 .5 0 0 1 9.8 20H12.3V16H9.01L5.03 5.07A.5 .5 0 0 1 5.97 4.73Z');
