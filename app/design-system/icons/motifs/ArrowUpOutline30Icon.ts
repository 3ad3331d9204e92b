// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a thin up arrow; the shaft is symmetric within height 31 (5.25 + 25.75), so flipping it
 * only moves the chevron.
 */
export const ArrowUpOutline30Icon = createIcon('ArrowUpOutline30Icon', 30, 31, [{"type":"path","d":"M14.5 25.75V5.25A.5 .5 0 0 1 15.5 5.25V25.75A.5 .5 0 0 1 14.5 25.75Z","fillRule":"evenodd"},{"type":"path","d":"M15 4.54L7.65 11.9A.5 .5 0 0 0 8.35 12.6L15 5.96L21.65 12.6A.5 .5 0 0 0 22.35 11.9L15 4.54Z","fillRule":"evenodd"}]);
