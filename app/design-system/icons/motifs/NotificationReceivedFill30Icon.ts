// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Sets a red dot of radius 5.5 into a bell notched at radius 6.5. Both share the centre (21.5,
 * 8.5), so they must move together.
 */
export const NotificationReceivedFill30Icon = createIcon('NotificationReceivedFill30Icon', 30, 30, [{"type":"path","d":"M16 8.5A5.5 5.5 0 0 1 27 8.5A5.5 5.5 0 0 1 16 8.5Z","fill":"#ED0000"},{"type":"path","d":"M17.36 3.49A6.5 6.5 0 0 0 21.57 15L24.05 22H24.5A.5 .5 0 0 1 24.5 23H19A4 4 0 0 1 11 23H5.5A.5 .5 0 0 1 5.5 22H5.95L9 13.4V9A6 6 0 0 1 17.36 3.49ZM15 26A3 3 0 0 1 12 23H18A3 3 0 0 1 15 26Z","fillRule":"evenodd"}]);
