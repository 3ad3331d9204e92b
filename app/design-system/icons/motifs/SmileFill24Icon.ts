// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A two-tone smiling face listed back to front: tinted disc, white mouth, then line work. The
 * disc's radius 8.5 falls midway in the ring between 8 and 9, so the line covers its edge; the
 * mouth does likewise.
 */
export const SmileFill24Icon = createIcon('SmileFill24Icon', 24, 24, [{"type":"path","d":"M3.5 12A8.5 8.5 0 0 1 20.5 12A8.5 8.5 0 0 1 3.5 12Z","fill":"#B2DFD7"},{"type":"path","d":"M7.5 12.5H16.5A4.5 4.5 0 0 1 7.5 12.5Z","fill":"white"},{"type":"path","d":"M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM6.79 8.3A2 2 0 0 1 10.46 8.3A.5 .5 0 0 1 9.54 8.7A1 1 0 0 0 7.71 8.7A.5 .5 0 0 1 6.79 8.3ZM17.21 8.3A2 2 0 0 0 13.54 8.3A.5 .5 0 0 0 14.46 8.7A1 1 0 0 1 16.29 8.7A.5 .5 0 0 0 17.21 8.3ZM17 12.5A.5 .5 0 0 0 16.5 12H7.5A.5 .5 0 0 0 7 12.5A5 5 0 0 0 17 12.5ZM8.03 13A3.95 3.95 0 0 0 8.28 13.97A4 4 0 0 0 15.97 13H8.03Z","fillRule":"evenodd"}]);
