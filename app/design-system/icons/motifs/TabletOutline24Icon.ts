// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The dot is a circle of its own, while the slot is a third nested level of the path, filled again
 * inside the screen opening that ends at y 18.
 */
export const TabletOutline24Icon = createIcon('TabletOutline24Icon', 24, 24, [{"type":"circle","cx":16.5,"cy":5.5,"r":0.5},{"type":"path","d":"M6.5 3A1.5 1.5 0 0 0 5 4.5V19.5A1.5 1.5 0 0 0 6.5 21H17.5A1.5 1.5 0 0 0 19 19.5V4.5A1.5 1.5 0 0 0 17.5 3H6.5ZM6 18H18V4.5A.5 .5 0 0 0 17.5 4H6.5A.5 .5 0 0 0 6 4.5V18ZM11 5A.5 .5 0 0 0 11 6H13A.5 .5 0 0 0 13 5H11ZM6 19.5V19H18V19.5A.5 .5 0 0 1 17.5 20H6.5A.5 .5 0 0 1 6 19.5Z","fillRule":"evenodd"}]);
