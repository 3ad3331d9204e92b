// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Gaps act as the dividing lines: the back building ends at y 16 and the left block starts at 17,
 * while x 9 to 10 stays bare beside the front house.
 */
export const TownFill24Icon = createIcon('TownFill24Icon', 25, 24, [{"type":"path","d":"M12.15 3.35A.5 .5 0 0 1 12.85 3.35L16.85 7.35A.5 .5 0 0 1 17 7.71V12.52L15.5 11.64L9 15.42V16H3V12.75A.75 .75 0 0 1 3.75 12H8V7.71A.5 .5 0 0 1 8.15 7.35L12.15 3.35ZM14 7.5H11V10.5H14V7.5Z","fillRule":"evenodd"},{"type":"path","d":"M2 17.75A.75 .75 0 0 1 2.75 17H9V22H2.75A.75 .75 0 0 1 2 21.25Z","fillRule":"evenodd"},{"type":"path","d":"M21 16L15.5 12.8L10 16V22H21V16ZM19 16.5H16V19.5H19V16.5Z","fillRule":"evenodd"}]);
