// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow over a bar, both 1.5 units thick, with ends rounded by .75 arcs, half that
 * thickness.
 */
export const DownloadFill18Icon = createIcon('DownloadFill18Icon', 18, 18, 'M9.75 2.5V10.69L12.97 7.47A.75 .75 0 0 1 14.03 8.53L9.53 13.03L9 13.56L8.47 13.03L3.97 8.53A.75 .75 0 0 1 5.03 7.47L8.25 10.69V2.5A.75 .75 0 0 1 9.75 2.5ZM16 14.25H3A.75 .75 0 0 0 3 15.75H16A.75 .75 0 0 0 16 14.25Z');
