// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Unlike a splayed stand, this one is a single column from x 14.5 to x 15.5, drawn within the
 * outer contour. Two inner subpaths leave a divider at y 17 to 18.
 */
export const PcOutline30Icon = createIcon('PcOutline30Icon', 30, 30, 'M3 6.88A1.88 1.88 0 0 1 4.88 5H25.13A1.87 1.87 0 0 1 27 6.88V19.08A1.87 1.87 0 0 1 25.13 20.96H15.5V25H20.06A.5 .5 0 0 1 20.06 26H9.94A.5 .5 0 0 1 9.94 25H14.5V20.96H4.88A1.88 1.88 0 0 1 3 19.08V6.88ZM26 17H4V6.88A.88 .88 0 0 1 4.88 6H25.13A.87 .87 0 0 1 26 6.87V17ZM25.13 19.96H15.37A.5 .5 0 0 0 14.63 19.96H4.88A.87 .87 0 0 1 4 19.08V18H26V19.08A.87 .87 0 0 1 25.13 19.96Z');
