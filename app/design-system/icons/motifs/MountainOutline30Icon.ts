// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Strokes two peaks, two zigzags and a circle on a canvas 31 wide and 30 high. The rear peak
 * starts near the front slope and ends at the baseline's right end, (27.91, 24.5).
 */
export const MountainOutline30Icon = createIcon('MountainOutline30Icon', 31, 30, [{"type":"path","d":"M27.91 24.5H4.06L12.06 8.51A.4 .4 0 0 1 12.77 8.51L21.1 24.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M17.91 18L20.58 13.35A.4 .4 0 0 1 21.27 13.35L27.91 24.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M8.7 14.6L10.7 17.2L12.6 14.4L14.7 16.9L16.1 14","stroke":"theme"},{"type":"path","d":"M19.1 15.9L21.1 18.4L23.7 17.6","stroke":"theme"},{"type":"circle","cx":23.41,"cy":6.5,"r":3,"stroke":"theme"}]);
