// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin down arrow from two paths, because shaft and chevron overlap between y 19.79 and 21
 * and even-odd would cut that out.
 */
export const ArrowDownOutline24Icon = createIcon('ArrowDownOutline24Icon', 24, 25, [{"type":"path","d":"M12.5 4.5V20.5A.5 .5 0 0 1 11.5 20.5V4.5A.5 .5 0 0 1 12.5 4.5Z","fillRule":"evenodd"},{"type":"path","d":"M12 21.21L17.85 15.35A.5 .5 0 0 0 17.15 14.65L12 19.79L6.85 14.65A.5 .5 0 0 0 6.15 15.35L12 21.21Z","fillRule":"evenodd"}]);
