// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin down arrow; the round shaft end at y 26.25 must stay above the chevron tip at 26.46
 * to keep the point sharp.
 */
export const ArrowDownOutline30Icon = createIcon('ArrowDownOutline30Icon', 30, 31, [{"type":"path","d":"M15.5 5.25V25.75A.5 .5 0 0 1 14.5 25.75V5.25A.5 .5 0 0 1 15.5 5.25Z","fillRule":"evenodd"},{"type":"path","d":"M15 26.46L22.35 19.1A.5 .5 0 0 0 21.65 18.4L15 25.04L8.35 18.4A.5 .5 0 0 0 7.65 19.1L15 26.46Z","fillRule":"evenodd"}]);
