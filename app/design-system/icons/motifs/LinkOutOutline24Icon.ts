// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an arrow leaving a box with 1-unit lines. The box's top edge stops at x 13.5 and its right
 * edge starts at y 10.5, clearing the arrow.
 */
export const LinkOutOutline24Icon = createIcon('LinkOutOutline24Icon', 24, 24, 'M15.5 3H20.5A.5 .5 0 0 1 21 3.5V8.5A.5 .5 0 0 1 20 8.5V4.71L12.85 11.85A.5 .5 0 0 1 12.15 11.15L19.29 4H15.5A.5 .5 0 0 1 15.5 3ZM5 6.5H13.5A.5 .5 0 0 0 13.5 5.5H5A1.5 1.5 0 0 0 3.5 7V19A1.5 1.5 0 0 0 5 20.5H17A1.5 1.5 0 0 0 18.5 19V10.5A.5 .5 0 0 0 17.5 10.5V19A.5 .5 0 0 1 17 19.5H5A.5 .5 0 0 1 4.5 19V7A.5 .5 0 0 1 5 6.5Z');
