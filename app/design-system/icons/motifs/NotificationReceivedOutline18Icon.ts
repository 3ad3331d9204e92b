// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined bell that breaks off around a red dot. Inner and outer walls form one continuous
 * contour, joined by arcs of radius 4.5 that stay one unit clear of the 3.5-radius dot.
 */
export const NotificationReceivedOutline18Icon = createIcon('NotificationReceivedOutline18Icon', 18, 18, [{"type":"path","d":"M9 5.5A3.5 3.5 0 0 1 16 5.5A3.5 3.5 0 0 1 9 5.5Z","fill":"#ED0000"},{"type":"path","d":"M12.49 10L13.5 13H4.5L6 8.57V5.5A3 3 0 0 1 9 2.5A3.08 3.08 0 0 1 9.14 2.5A4.5 4.5 0 0 1 10.14 1.67A4 4 0 0 0 5 5.5V8.4L3.44 13H3A.5 .5 0 0 0 3 14H6.5A2.5 2.5 0 0 0 11.5 14H15A.5 .5 0 0 0 15 13H14.56L13.5 9.89A4.5 4.5 0 0 1 12.5 10C12.5 10 12.49 10 12.49 10ZM9 15.5A1.5 1.5 0 0 1 7.5 14H10.5A1.5 1.5 0 0 1 9 15.5Z","fillRule":"evenodd"}]);
