// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar with 1-unit lines; both keep .5 end arcs, and the point stops at y
 * 18.21.
 */
export const DownloadOutline24Icon = createIcon('DownloadOutline24Icon', 24, 24, 'M12.5 3.5V16.29L17.65 11.15A.5 .5 0 0 1 18.35 11.85L12 18.21L5.65 11.85A.5 .5 0 0 1 6.35 11.15L11.5 16.29V3.5A.5 .5 0 0 1 12.5 3.5ZM21 20A.5 .5 0 0 0 20.5 19.5H3.5A.5 .5 0 0 0 3.5 20.5H20.5A.5 .5 0 0 0 21 20Z');
