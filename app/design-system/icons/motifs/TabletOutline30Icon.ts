// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The frame is one unit wide, x 5.5 to 6.5 on the left, and the bar between screen and foot runs
 * from y 23.5 to 24.5. Evenodd keeps the slot solid.
 */
export const TabletOutline30Icon = createIcon('TabletOutline30Icon', 30, 30, [{"type":"circle","cx":22,"cy":5.5,"r":0.5},{"type":"path","d":"M7.25 3A1.75 1.75 0 0 0 5.5 4.75V25.25A1.75 1.75 0 0 0 7.25 27H22.75A1.75 1.75 0 0 0 24.5 25.25V4.75A1.75 1.75 0 0 0 22.75 3H7.25ZM6.5 23.5H23.5V4.75A.75 .75 0 0 0 22.75 4H7.25A.75 .75 0 0 0 6.5 4.75V23.5ZM13.5 5A.5 .5 0 0 0 13.5 6H16.5A.5 .5 0 0 0 16.5 5H13.5ZM6.5 25.25V24.5H23.5V25.25A.75 .75 0 0 1 22.75 26H7.25A.75 .75 0 0 1 6.5 25.25Z","fillRule":"evenodd"}]);
