// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar, both 2 units thick; the point at y 17.91 stops short of the bar's
 * top at 19.
 */
export const DownloadFill24Icon = createIcon('DownloadFill24Icon', 24, 24, 'M13 3.5V14.09L17.29 9.79A1 1 0 0 1 18.71 11.21L12.71 17.21L12 17.91L11.29 17.21L5.29 11.21A1 1 0 0 1 6.71 9.79L11 14.09V3.5A1 1 0 0 1 13 3.5ZM21.5 20A1 1 0 0 0 20.5 19H3.5A1 1 0 0 0 3.5 21H20.5A1 1 0 0 0 21.5 20Z');
