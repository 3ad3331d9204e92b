// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Moving the divider means editing both body shapes: the upper ends at y 18 and the lower starts
 * at 19.
 */
export const TabletFill24Icon = createIcon('TabletFill24Icon', 24, 24, 'M6.5 3A1.5 1.5 0 0 0 5 4.5V18H19V4.5A1.5 1.5 0 0 0 17.5 3H6.5ZM10.5 5A.5 .5 0 0 1 11 4.5H13A.5 .5 0 0 1 13 5.5H11A.5 .5 0 0 1 10.5 5ZM16.5 4.5A.5 .5 0 0 0 16.5 5.5A.5 .5 0 0 0 16.5 4.5ZM19 19H5V19.5A1.5 1.5 0 0 0 6.5 21H17.5A1.5 1.5 0 0 0 19 19.5V19Z');
