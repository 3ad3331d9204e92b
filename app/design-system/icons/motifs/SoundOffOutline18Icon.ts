// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined muted speaker in two paths. The first holds the slash and the hollowed parts, so it
 * needs even-odd filling; the second is a plain strip for the cone's lower right edge.
 */
export const SoundOffOutline18Icon = createIcon('SoundOffOutline18Icon', 18, 19, [{"type":"path","d":"M12.46 4.05L14.13 2.17A.5 .5 0 0 1 14.87 2.83L12 6.08L7.33 11.36L6.62 12.16L3.37 15.83A.5 .5 0 0 1 2.63 15.17L5.61 11.79L5.5 11.75H3.75A1.25 1.25 0 0 1 2.5 10.5V7.5A1.25 1.25 0 0 1 3.75 6.25H5.5L6.5 5.88L11.66 3.99A1 1 0 0 1 12.46 4.05ZM11.53 5.1L6.5 6.95V10.79L11.53 5.1ZM5.5 7.25V10.75H3.75A.25 .25 0 0 1 3.5 10.5V7.5A.25 .25 0 0 1 3.75 7.25H5.5Z","fillRule":"evenodd"},{"type":"path","d":"M7.63 12.53L8.34 11.73L12 13.07V7.59L13 6.46V13.07A1 1 0 0 1 11.66 14.01L7.63 12.53Z"}]);
