// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The white circle comes first, so it shows through the tick that even-odd cuts out of the radius
 * 9 disc behind it.
 */
export const SuccessFill24Icon = createIcon('SuccessFill24Icon', 24, 24, [{"type":"circle","cx":12.5,"cy":12.5,"r":6.5,"fill":"white"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM8.23 11.65L10.63 14.04L15.77 8.9A.5 .5 0 0 1 16.48 9.6L10.98 15.1A.5 .5 0 0 1 10.27 15.1L7.52 12.35A.5 .5 0 0 1 8.23 11.65Z","fillRule":"evenodd"}]);
