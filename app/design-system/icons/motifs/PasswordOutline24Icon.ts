// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Repeats PasswordFill24Icon's body contour and double shackle, then cuts out the body's inside.
 * The keyhole lies in that cutout, so under even-odd filling it is solid with an open centre.
 */
export const PasswordOutline24Icon = createIcon('PasswordOutline24Icon', 24, 24, 'M6 8V10H5.5A1.5 1.5 0 0 0 4 11.5V20.5A1.5 1.5 0 0 0 5.5 22H18.5A1.5 1.5 0 0 0 20 20.5V11.5A1.5 1.5 0 0 0 18.5 10H18V8A6 6 0 0 0 6 8ZM17 10V8A5 5 0 0 0 7 8V10H8V8A4 4 0 0 1 16 8V10H17ZM15 10V8A3 3 0 0 0 9 8V10H15ZM5 20.5V11.5A.5 .5 0 0 1 5.5 11H18.5A.5 .5 0 0 1 19 11.5V20.5A.5 .5 0 0 1 18.5 21H5.5A.5 .5 0 0 1 5 20.5ZM12 13A2 2 0 0 0 11.5 16.94V18.5A.5 .5 0 0 0 12.5 18.5V16.94A2 2 0 0 0 12 13ZM12 16A1 1 0 0 0 12 14A1 1 0 0 0 12 16Z');
