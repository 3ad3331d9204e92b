// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar as two paths with 1-unit lines; the point at y 22.71 leaves about
 * 2.3 units before the bar at 25.
 */
export const DownloadOutline30Icon = createIcon('DownloadOutline30Icon', 30, 30, [{"type":"path","d":"M4.5 25H25.5A.5 .5 0 0 1 25.5 26H4.5A.5 .5 0 0 1 4.5 25Z","fillRule":"evenodd"},{"type":"path","d":"M15.5 20.79V4.5A.5 .5 0 0 0 14.5 4.5V20.79L7.85 14.15A.5 .5 0 0 0 7.15 14.85L15 22.71L22.85 14.85A.5 .5 0 0 0 22.15 14.15L15.5 20.79Z","fillRule":"evenodd"}]);
