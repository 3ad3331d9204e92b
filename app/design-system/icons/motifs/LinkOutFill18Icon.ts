// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving a box with 1.5-unit lines. The box's top edge stops at x 8 and its right
 * edge starts at y 10, clearing the arrow.
 */
export const LinkOutFill18Icon = createIcon('LinkOutFill18Icon', 18, 18, 'M13.69 3.25L8.97 7.97A.75 .75 0 0 0 10.03 9.03L14.75 4.31V6.5A.75 .75 0 0 0 16.25 6.5V2.5A.75 .75 0 0 0 15.5 1.75H11.5A.75 .75 0 0 0 11.5 3.25H13.69ZM3.25 5.25H8A.75 .75 0 0 0 8 3.75H3.25A1.5 1.5 0 0 0 1.75 5.25V14.25A1.5 1.5 0 0 0 3.25 15.75H12.75A1.5 1.5 0 0 0 14.25 14.25V10A.75 .75 0 0 0 12.75 10V14.25H3.25V5.25Z');
