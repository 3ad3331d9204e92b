// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Divides an outlined bell between two even-odd paths. The first joins the left wall to the slash;
 * the second traces the right wall, rim and clapper, its hollow open towards the slash across a
 * one-unit gap.
 */
export const NotificationMuteOutline18Icon = createIcon('NotificationMuteOutline18Icon', 18, 18, [{"type":"path","d":"M9 1.5A4 4 0 0 1 12.55 3.67L14.11 1.69A.5 .5 0 0 1 14.89 2.31L12.94 4.8L12 5.99L6.49 13L5.71 14L3.89 16.31A.5 .5 0 0 1 3.11 15.69L4.44 14H3A.5 .5 0 0 1 3 13H3.44L5 8.4V5.5A4 4 0 0 1 9 1.5ZM5.22 13H4.5L6 8.57V5.5A3 3 0 0 1 11.79 4.4A3.08 3.08 0 0 1 11.85 4.56L5.22 13Z","fillRule":"evenodd"},{"type":"path","d":"M6.56 14.54A2.5 2.5 0 0 0 11.5 14H15A.5 .5 0 0 0 15 13H14.56L13 8.4V6.34L12 7.61V8.57L13.5 13H7.76L6.56 14.54ZM9 15.5A1.5 1.5 0 0 1 7.5 14H10.5A1.5 1.5 0 0 1 9 15.5Z","fillRule":"evenodd"}]);
