// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow with a two-unit shaft ending at y 21.5, just short of the chevron's tip at
 * 21.91.
 */
export const ArrowDownFill24Icon = createIcon('ArrowDownFill24Icon', 24, 25, [{"type":"path","d":"M13 4.5V20.5A1 1 0 0 1 11 20.5V4.5A1 1 0 0 1 13 4.5Z","fillRule":"evenodd"},{"type":"path","d":"M12 21.91L18.21 15.71A1 1 0 0 0 16.79 14.29L12 19.09L7.21 14.29A1 1 0 0 0 5.79 15.71L12 21.91Z","fillRule":"evenodd"}]);
