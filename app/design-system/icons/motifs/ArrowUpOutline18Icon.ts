// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin up arrow whose shaft top at y 3.5 stays just below the chevron's tip at 3.29.
 */
export const ArrowUpOutline18Icon = createIcon('ArrowUpOutline18Icon', 18, 19, [{"type":"path","d":"M8.5 15V4A.5 .5 0 0 1 9.5 4V15A.5 .5 0 0 1 8.5 15Z","fillRule":"evenodd"},{"type":"path","d":"M9 3.29L5.15 7.15A.5 .5 0 0 0 5.85 7.85L9 4.71L12.15 7.85A.5 .5 0 0 0 12.85 7.15L9 3.29Z","fillRule":"evenodd"}]);
