// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Combines a separate dot with an even-odd phone outline. Screen and chin cutouts stop at y=23.5
 * and 24.5, leaving a one-unit bar, and the slot within the screen is solid.
 */
export const MobileOutline30Icon = createIcon('MobileOutline30Icon', 30, 30, [{"type":"circle","cx":18.5,"cy":5.5,"r":0.5},{"type":"path","d":"M10.25 3A1.75 1.75 0 0 0 8.5 4.75V25.25A1.75 1.75 0 0 0 10.25 27H19.75A1.75 1.75 0 0 0 21.5 25.25V4.75A1.75 1.75 0 0 0 19.75 3H10.25ZM9.5 23.5H20.5V4.75A.75 .75 0 0 0 19.75 4H10.25A.75 .75 0 0 0 9.5 4.75V23.5ZM13.5 5A.5 .5 0 0 0 13.5 6H16.5A.5 .5 0 0 0 16.5 5H13.5ZM9.5 25.25V24.5H20.5V25.25A.75 .75 0 0 1 19.75 26H10.25A.75 .75 0 0 1 9.5 25.25Z","fillRule":"evenodd"}]);
