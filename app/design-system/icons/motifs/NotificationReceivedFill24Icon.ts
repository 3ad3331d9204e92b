// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid bell with a red dot at (17, 7). The dot's radius is 4 and the bell's notch 5, so a
 * one-unit ring separates them.
 */
export const NotificationReceivedFill24Icon = createIcon('NotificationReceivedFill24Icon', 24, 24, [{"type":"path","d":"M13 7A4 4 0 0 1 21 7A4 4 0 0 1 13 7Z","fill":"#ED0000"},{"type":"path","d":"M14.07 2.95A5 5 0 0 0 17.37 11.99L19.06 17H19.5A.5 .5 0 0 1 19.5 18H15.5A3.5 3.5 0 0 1 8.5 18H4.5A.5 .5 0 0 1 4.5 17H4.94L7 10.9V7.5A5 5 0 0 1 14.07 2.95ZM12 20.5A2.5 2.5 0 0 1 9.5 18H14.5A2.5 2.5 0 0 1 12 20.5Z","fillRule":"evenodd"}]);
