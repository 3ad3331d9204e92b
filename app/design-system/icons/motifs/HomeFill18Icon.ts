// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Pairs a door frame stroked in "theme" with a filled house. The house path is even-odd, so its
 * inner contours cut out the chimney opening and the door (x 7.5 to 10.5).
 */
export const HomeFill18Icon = createIcon('HomeFill18Icon', 18, 18, [{"type":"path","d":"M11 15V10.8A.8 .8 0 0 0 10.2 10H7.8A.8 .8 0 0 0 7 10.8V15","stroke":"theme","strokeLinejoin":"round"},{"type":"path","d":"M8.64 1.65A.5 .5 0 0 1 9.36 1.65L11.5 3.91V3A.5 .5 0 0 1 12 2.5H14A.5 .5 0 0 1 14.5 3V7.07L16.34 9A.59 .59 0 0 1 15.91 10H14.5V15.5A.5 .5 0 0 1 14 16H4A.5 .5 0 0 1 3.5 15.5V10H2.09A.59 .59 0 0 1 1.66 9L8.64 1.65ZM13.5 6.01L12.5 4.96V3.5H13.5V6.01ZM10.5 15V10.5H7.5V15H10.5Z","fillRule":"evenodd"}]);
