// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an up arrow; shaft and chevron overlap above y 6.66, which one shared even-odd path would
 * turn into a hole.
 */
export const ArrowUpFill30Icon = createIcon('ArrowUpFill30Icon', 30, 31, [{"type":"path","d":"M14 25.75V5.25A1 1 0 0 1 16 5.25V25.75A1 1 0 0 1 14 25.75Z","fillRule":"evenodd"},{"type":"path","d":"M15 3.84L7.29 11.54A1 1 0 0 0 8.71 12.96L15 6.66L21.29 12.96A1 1 0 0 0 22.71 11.54L15 3.84Z","fillRule":"evenodd"}]);
