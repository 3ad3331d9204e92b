// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar as two separate paths; the point ends at y 23.41, about 1.1 units
 * above the bar's top edge at 24.5.
 */
export const DownloadFill30Icon = createIcon('DownloadFill30Icon', 30, 30, [{"type":"path","d":"M4.5 24.5H25.5A1 1 0 0 1 25.5 26.5H4.5A1 1 0 0 1 4.5 24.5Z","fillRule":"evenodd"},{"type":"path","d":"M16 19.59V4.5A1 1 0 0 0 14 4.5V19.59L8.21 13.79A1 1 0 0 0 6.79 15.21L14.29 22.71L15 23.41L15.71 22.71L23.21 15.21A1 1 0 0 0 21.79 13.79L16 19.59Z","fillRule":"evenodd"}]);
