// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Phone and outgoing arrow, with a speaker slot and camera dot cut from the body. The strip below
 * y 19 is a separate piece, one unit under the screen part.
 */
export const ShareFill24Icon = createIcon('ShareFill24Icon', 24, 24, 'M4 4.5A1.5 1.5 0 0 1 5.5 3H12.5A1.5 1.5 0 0 1 14 4.5V10.5H9A1.5 1.5 0 0 0 9 13.5H14V18H4V4.5ZM8 4.5A.5 .5 0 0 0 8 5.5H10A.5 .5 0 0 0 10 4.5H8ZM11.5 5A.5 .5 0 0 1 12.5 5A.5 .5 0 0 1 11.5 5ZM19.88 11.67A.5 .5 0 0 1 19.88 12.33L16.63 16.08A.5 .5 0 0 1 15.87 15.42L18.41 12.5H9A.5 .5 0 0 1 9 11.5H18.41L15.87 8.58A.5 .5 0 0 1 16.63 7.92L19.88 11.67ZM4 19.5V19H14V19.5A1.5 1.5 0 0 1 12.5 21H5.5A1.5 1.5 0 0 1 4 19.5Z');
