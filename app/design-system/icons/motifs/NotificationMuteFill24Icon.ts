// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Splits the bell along a slash that is joined to its left part; the right part's diagonal edge
 * keeps a gap of about one unit.
 */
export const NotificationMuteFill24Icon = createIcon('NotificationMuteFill24Icon', 24, 24, 'M16.5 5.31A5 5 0 0 0 7 7.5V10.9L4.94 17H4.5A.5 .5 0 0 0 4.5 18H6.27L4.11 20.69A.5 .5 0 0 0 4.89 21.31L7.56 18L16.88 6.42L19.39 3.31A.5 .5 0 0 0 18.61 2.69L16.5 5.31ZM17 7.87L8.52 18.4A3.5 3.5 0 0 0 15.5 18H19.5A.5 .5 0 0 0 19.5 17H19.06L17 10.9V7.87ZM9.5 18A2.5 2.5 0 0 0 14.5 18H9.5Z');
