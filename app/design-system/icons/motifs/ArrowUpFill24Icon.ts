// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an up arrow by flipping the down arrow within height 25, so the tip at 21.91 becomes 3.09.
 */
export const ArrowUpFill24Icon = createIcon('ArrowUpFill24Icon', 24, 25, [{"type":"path","d":"M11 20.5V4.5A1 1 0 0 1 13 4.5V20.5A1 1 0 0 1 11 20.5Z","fillRule":"evenodd"},{"type":"path","d":"M12 3.09L5.79 9.29A1 1 0 0 0 7.21 10.71L12 5.91L16.79 10.71A1 1 0 0 0 18.21 9.29L12 3.09Z","fillRule":"evenodd"}]);
