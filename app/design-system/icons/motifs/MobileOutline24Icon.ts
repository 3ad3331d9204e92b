// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Phone outline filled by the even-odd rule: the speaker slot lies inside both body and screen
 * contours, so it fills again. The dot is a separate circle element.
 */
export const MobileOutline24Icon = createIcon('MobileOutline24Icon', 24, 24, [{"type":"circle","cx":14.5,"cy":5.5,"r":0.5},{"type":"path","d":"M8.5 3A1.5 1.5 0 0 0 7 4.5V19.5A1.5 1.5 0 0 0 8.5 21H15.5A1.5 1.5 0 0 0 17 19.5V4.5A1.5 1.5 0 0 0 15.5 3H8.5ZM8 18H16V4.5A.5 .5 0 0 0 15.5 4H8.5A.5 .5 0 0 0 8 4.5V18ZM11 5A.5 .5 0 0 0 11 6H13A.5 .5 0 0 0 13 5H11ZM8 19.5V19H16V19.5A.5 .5 0 0 1 15.5 20H8.5A.5 .5 0 0 1 8 19.5Z","fillRule":"evenodd"}]);
