// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc with a cross cut out; the white backing radius of 6.5 covers the cross, which
 * reaches about 4.74, yet stays inside the disc's 9.
 */
export const ErrorFill24Icon = createIcon('ErrorFill24Icon', 24, 24, [{"type":"circle","cx":12,"cy":12,"r":6.5,"fill":"white"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM9.35 8.65L12 11.29L14.65 8.65A.5 .5 0 0 1 15.35 9.35L12.71 12L15.35 14.65A.5 .5 0 0 1 14.65 15.35L12 12.71L9.35 15.35A.5 .5 0 0 1 8.65 14.65L11.29 12L8.65 9.35A.5 .5 0 0 1 9.35 8.65Z","fillRule":"evenodd"}]);
