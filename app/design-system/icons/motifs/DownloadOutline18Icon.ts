// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar with 1-unit lines; the shaft spans x 8.5 to 9.5, centring the
 * arrow on x 9.
 */
export const DownloadOutline18Icon = createIcon('DownloadOutline18Icon', 18, 18, 'M9.5 2.5V11.79L13.15 8.15A.5 .5 0 0 1 13.85 8.85L9.35 13.35L9 13.71L8.65 13.35L4.15 8.85A.5 .5 0 0 1 4.85 8.15L8.5 11.79V2.5A.5 .5 0 0 1 9.5 2.5ZM16 15A.5 .5 0 0 0 15.5 14.5H2.5A.5 .5 0 0 0 2.5 15.5H15.5A.5 .5 0 0 0 16 15Z');
