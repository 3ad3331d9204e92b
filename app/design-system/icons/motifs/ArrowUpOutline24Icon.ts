// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin up arrow, matching the down version through y = 25 - y, for example 21.21 to 3.79.
 */
export const ArrowUpOutline24Icon = createIcon('ArrowUpOutline24Icon', 24, 25, [{"type":"path","d":"M11.5 20.5V4.5A.5 .5 0 0 1 12.5 4.5V20.5A.5 .5 0 0 1 11.5 20.5Z","fillRule":"evenodd"},{"type":"path","d":"M12 3.79L6.15 9.65A.5 .5 0 0 0 6.85 10.35L12 5.21L17.15 10.35A.5 .5 0 0 0 17.85 9.65L12 3.79Z","fillRule":"evenodd"}]);
