// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Strokes two overlapping peaks on a canvas 25 wide and 24 high. The second starts about on the
 * first one's right slope and ends at (22.91, 20.5), where the first path's baseline begins.
 */
export const MountainOutline24Icon = createIcon('MountainOutline24Icon', 25, 24, [{"type":"path","d":"M22.91 20.5H3.08L10.55 6.46A.4 .4 0 0 1 11.25 6.46L18.72 20.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M15.41 14.5L17.51 10.94A.4 .4 0 0 1 18.22 10.96L22.91 20.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M7.4 12.4L9.2 14.6L10.9 12.2L12.8 14.2L14 11.6","stroke":"theme"},{"type":"path","d":"M16.4 12.9L18.3 15.4L20.3 14.8","stroke":"theme"},{"type":"circle","cx":19.91,"cy":5,"r":2.5,"stroke":"theme"}]);
