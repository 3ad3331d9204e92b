// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow whose shaft overlaps the chevron below y 24.34, so the two stay separate
 * even-odd paths.
 */
export const ArrowDownFill30Icon = createIcon('ArrowDownFill30Icon', 30, 31, [{"type":"path","d":"M16 5.25V25.75A1 1 0 0 1 14 25.75V5.25A1 1 0 0 1 16 5.25Z","fillRule":"evenodd"},{"type":"path","d":"M15 27.16L22.71 19.46A1 1 0 0 0 21.29 18.04L15 24.34L8.71 18.04A1 1 0 0 0 7.29 19.46L15 27.16Z","fillRule":"evenodd"}]);
