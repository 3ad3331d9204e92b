// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Pairs a red dot of radius 3.5 with a bell notched by a 4.5 arc about the same centre, (12.5,
 * 5.5), leaving a one-unit gap.
 */
export const NotificationReceivedFill18Icon = createIcon('NotificationReceivedFill18Icon', 18, 18, [{"type":"path","d":"M9 5.5A3.5 3.5 0 0 1 16 5.5A3.5 3.5 0 0 1 9 5.5Z","fill":"#ED0000"},{"type":"path","d":"M10.14 1.67A4.5 4.5 0 0 0 13.5 9.89L14.56 13H15A.5 .5 0 0 1 15 14H11.5A2.5 2.5 0 0 1 6.5 14H3A.5 .5 0 0 1 3 13H3.44L5 8.4V5.5A4 4 0 0 1 10.14 1.67ZM9 15.5A1.5 1.5 0 0 1 7.5 14H10.5A1.5 1.5 0 0 1 9 15.5Z","fillRule":"evenodd"}]);
