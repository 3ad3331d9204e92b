// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Splits a phone into two solids, screen and chin, parted by the empty strip from y=18 to 19; slot
 * and dot sit on top.
 */
export const MobileFill24Icon = createIcon('MobileFill24Icon', 24, 24, 'M8.5 3A1.5 1.5 0 0 0 7 4.5V18H17V4.5A1.5 1.5 0 0 0 15.5 3H8.5ZM10.5 5A.5 .5 0 0 1 11 4.5H13A.5 .5 0 0 1 13 5.5H11A.5 .5 0 0 1 10.5 5ZM15 4.5A.5 .5 0 0 0 15 5.5A.5 .5 0 0 0 15 4.5ZM17 19H7V19.5A1.5 1.5 0 0 0 8.5 21H15.5A1.5 1.5 0 0 0 17 19.5V19Z');
