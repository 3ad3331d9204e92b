// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Red dot beside an outlined bell whose hollow opens towards it. Short arcs of radius 5 close the
 * wall ends, one unit outside the dot's radius of 4.
 */
export const NotificationReceivedOutline24Icon = createIcon('NotificationReceivedOutline24Icon', 24, 24, [{"type":"path","d":"M13 7A4 4 0 0 1 21 7A4 4 0 0 1 13 7Z","fill":"#ED0000"},{"type":"path","d":"M16.3 11.95L18.01 17H5.99L8 11.06V7.5A4 4 0 0 1 13.24 3.7A5 5 0 0 1 14.07 2.95A5 5 0 0 0 7 7.5V10.9L4.94 17H4.5A.5 .5 0 0 0 4.5 18H8.5A3.5 3.5 0 0 0 15.5 18H19.5A.5 .5 0 0 0 19.5 17H19.06L17.37 11.99A5 5 0 0 1 16.3 11.95ZM12 20.5A2.5 2.5 0 0 1 9.5 18H14.5A2.5 2.5 0 0 1 12 20.5Z","fillRule":"evenodd"}]);
