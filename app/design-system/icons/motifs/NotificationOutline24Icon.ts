// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bell outline with dome radii of 5 and 4 and a clapper of 3.5 and 2.5, so both walls are one
 * unit.
 */
export const NotificationOutline24Icon = createIcon('NotificationOutline24Icon', 24, 24, 'M12 2.5A5 5 0 0 0 7 7.5V10.9L4.94 17H4.5A.5 .5 0 0 0 4.5 18H8.5A3.5 3.5 0 0 0 15.5 18H19.5A.5 .5 0 0 0 19.5 17H19.06L17 10.9V7.5A5 5 0 0 0 12 2.5ZM14.5 18H9.5A2.5 2.5 0 0 0 14.5 18ZM16 11.06L18.01 17H5.99L8 11.06V7.5A4 4 0 0 1 16 7.5V11.06Z');
