// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving an open box with 1-unit lines. Corner radii of 1.25 outside and 0.25
 * inside differ by 1, keeping the line even around corners.
 */
export const LinkOutOutline18Icon = createIcon('LinkOutOutline18Icon', 18, 18, 'M14.29 3L9.15 8.15A.5 .5 0 0 0 9.85 8.85L15 3.71V6.5A.5 .5 0 0 0 16 6.5V2.5A.5 .5 0 0 0 15.5 2H11.5A.5 .5 0 0 0 11.5 3H14.29ZM3.25 5H8.5A.5 .5 0 0 0 8.5 4H3.25A1.25 1.25 0 0 0 2 5.25V14.25A1.25 1.25 0 0 0 3.25 15.5H12.75A1.25 1.25 0 0 0 14 14.25V9.5A.5 .5 0 0 0 13 9.5V14.25A.25 .25 0 0 1 12.75 14.5H3.25A.25 .25 0 0 1 3 14.25V5.25A.25 .25 0 0 1 3.25 5Z');
