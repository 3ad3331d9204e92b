// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin down arrow; the one-unit shaft ends at y 15.5, hidden within the chevron that
 * points to 15.71.
 */
export const ArrowDownOutline18Icon = createIcon('ArrowDownOutline18Icon', 18, 19, [{"type":"path","d":"M9.5 4V15A.5 .5 0 0 1 8.5 15V4A.5 .5 0 0 1 9.5 4Z","fillRule":"evenodd"},{"type":"path","d":"M9 15.71L12.85 11.85A.5 .5 0 0 0 12.15 11.15L9 14.29L5.85 11.15A.5 .5 0 0 0 5.15 11.85L9 15.71Z","fillRule":"evenodd"}]);
