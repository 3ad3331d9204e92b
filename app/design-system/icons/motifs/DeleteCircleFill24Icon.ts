// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ring between radii 9 and 8 plus a disc of radius 8.5, which overlaps the ring by half a
 * unit. Evenodd on each shape opens the ring's middle and the disc's cross.
 */
export const DeleteCircleFill24Icon = createIcon('DeleteCircleFill24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4Z","fillRule":"evenodd"},{"type":"path","d":"M5.99 5.99A8.5 8.5 0 0 0 18.01 18.01A8.5 8.5 0 0 0 5.99 5.99ZM9.35 8.65L12 11.29L14.65 8.65A.5 .5 0 0 1 15.35 9.35L12.71 12L15.35 14.65A.5 .5 0 0 1 14.65 15.35L12 12.71L9.35 15.35A.5 .5 0 0 1 8.65 14.65L11.29 12L8.65 9.35A.5 .5 0 0 1 9.35 8.65Z","fillRule":"evenodd"}]);
