// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ring between radii 7.5 and 6.5, then a disc of radius 7 with a cross cut out. The disc's
 * edge falls mid-ring, so the two overlap without a gap.
 */
export const DeleteCircleFill18Icon = createIcon('DeleteCircleFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5Z","fillRule":"evenodd"},{"type":"path","d":"M9 2A7 7 0 0 0 9 16A7 7 0 0 0 9 2ZM11.85 11.15L9.71 9L11.85 6.85A.5 .5 0 0 0 11.15 6.15L9 8.29L6.85 6.15A.5 .5 0 0 0 6.15 6.85L8.29 9L6.15 11.15A.5 .5 0 0 0 6.85 11.85L9 9.71L11.15 11.85A.5 .5 0 0 0 11.85 11.15Z","fillRule":"evenodd"}]);
