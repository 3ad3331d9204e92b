// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving an open box with 1-unit lines. Corner radii of 1.75 outside and 0.75
 * inside differ by 1, so the line stays even around the corners.
 */
export const LinkOutOutline30Icon = createIcon('LinkOutOutline30Icon', 30, 30, 'M24.29 5L14.15 15.15A.5 .5 0 0 0 14.85 15.85L25 5.71V10.5A.5 .5 0 0 0 26 10.5V4.5A.5 .5 0 0 0 25.5 4H19.5A.5 .5 0 0 0 19.5 5H24.29ZM6.25 8H16.5A.5 .5 0 0 0 16.5 7H6.25A1.75 1.75 0 0 0 4.5 8.75V23.75A1.75 1.75 0 0 0 6.25 25.5H21.25A1.75 1.75 0 0 0 23 23.75V13.5A.5 .5 0 0 0 22 13.5V23.75A.75 .75 0 0 1 21.25 24.5H6.25A.75 .75 0 0 1 5.5 23.75V8.75A.75 .75 0 0 1 6.25 8Z');
