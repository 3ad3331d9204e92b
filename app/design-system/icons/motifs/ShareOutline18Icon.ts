// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined phone whose outer contour also carries the arrowhead. The screen hole detours around
 * the shaft, which leaves the shaft solid from x 6.5 to the right wall at x 10.
 */
export const ShareOutline18Icon = createIcon('ShareOutline18Icon', 18, 18, 'M4.25 2A1.25 1.25 0 0 0 3 3.25V14.75A1.25 1.25 0 0 0 4.25 16H9.75A1.25 1.25 0 0 0 11 14.75V9.5H13.37L11.63 11.41A.5 .5 0 0 0 12.37 12.09L14.87 9.34A.5 .5 0 0 0 14.87 8.66L12.37 5.91A.5 .5 0 0 0 11.63 6.59L13.37 8.5H11V3.25A1.25 1.25 0 0 0 9.75 2H4.25ZM6.5 9A.5 .5 0 0 1 7 8.5H10V3.25A.25 .25 0 0 0 9.75 3H4.25A.25 .25 0 0 0 4 3.25V13H10V9.5H7A.5 .5 0 0 1 6.5 9ZM6 4A.5 .5 0 0 0 6 5H8A.5 .5 0 0 0 8 4H6ZM4 14.75V14H10V14.75A.25 .25 0 0 1 9.75 15H4.25A.25 .25 0 0 1 4 14.75Z');
