// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The window frames carry no fillRule and need none, since their inner squares run opposite to the
 * outer ones. The walls' contours all turn the same way, so that path needs evenodd for its
 * openings.
 */
export const TownOutline18Icon = createIcon('TownOutline18Icon', 18, 18, [{"type":"path","d":"M11 6A.5 .5 0 0 1 11.5 5.5H13.5A.5 .5 0 0 1 14 6V8A.5 .5 0 0 1 13.5 8.5H11.5A.5 .5 0 0 1 11 8V6ZM12 6.5V7.5H13V6.5H12ZM4 12.5A.5 .5 0 0 1 4.5 12H6.5A.5 .5 0 0 1 7 12.5V14.5A.5 .5 0 0 1 6.5 15H4.5A.5 .5 0 0 1 4 14.5V12.5ZM5 13V14H6V13H5Z"},{"type":"path","d":"M17 5.5L12.5 1L8 5.5V10L6.5 9.14A.5 .5 0 0 0 6 9.14L1.25 11.86A.5 .5 0 0 0 1 12.29V17H17V5.5ZM11.5 16H16V5.91L12.5 2.41L9 5.91V10.57L11.25 11.86A.5 .5 0 0 1 11.5 12.29V16ZM6.25 10.15L2 12.58V16H10.5V12.58L6.25 10.15Z","fillRule":"evenodd"}]);
