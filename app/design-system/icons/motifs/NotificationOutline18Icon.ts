// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bell outline whose one-unit wall comes from dome radii of 4 and 3; the clapper uses 2.5 and 1.5.
 */
export const NotificationOutline18Icon = createIcon('NotificationOutline18Icon', 18, 18, 'M6.17 2.67A4 4 0 0 0 5 5.5V8.4L3.44 13H3A.5 .5 0 0 0 3 14H6.5A2.5 2.5 0 0 0 11.5 14H15A.5 .5 0 0 0 15 13H14.56L13 8.4V5.5A4 4 0 0 0 6.17 2.67ZM10.5 14H7.5A1.5 1.5 0 0 0 10.5 14ZM12 8.57L13.5 13H4.5L6 8.57V5.5A3 3 0 0 1 12 5.5V8.57Z');
