// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving an open box with 2-unit lines. Corner radii of 2.25 outside and 0.25
 * inside differ by that thickness, so the line stays even around corners.
 */
export const LinkOutFill30Icon = createIcon('LinkOutFill30Icon', 30, 30, 'M23.09 5.5L13.79 14.79A1 1 0 0 0 15.21 16.21L24.5 6.91V10.5A1 1 0 0 0 26.5 10.5V4.5A1 1 0 0 0 25.5 3.5H19.5A1 1 0 0 0 19.5 5.5H23.09ZM6.25 8.5H15.5A1 1 0 0 0 15.5 6.5H6.25A2.25 2.25 0 0 0 4 8.75V23.75A2.25 2.25 0 0 0 6.25 26H21.25A2.25 2.25 0 0 0 23.5 23.75V14.5A1 1 0 0 0 21.5 14.5V23.75A.25 .25 0 0 1 21.25 24H6.25A.25 .25 0 0 1 6 23.75V8.75A.25 .25 0 0 1 6.25 8.5Z');
