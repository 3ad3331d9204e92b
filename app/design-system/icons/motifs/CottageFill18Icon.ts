// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a three-tier tree beside a house in a single closed outline. Both stand on a shared ground
 * bar from y 15 to 16, which joins them, and no subpath depends on a fill rule.
 */
export const CottageFill18Icon = createIcon('CottageFill18Icon', 18, 18, 'M6.44 5.26L4.94 2.46A.5 .5 0 0 0 4.06 2.46L2.56 5.26A.5 .5 0 0 0 3 6H3.03L2.02 7.75A.5 .5 0 0 0 2.45 8.5H2.51L1.56 10.26A.5 .5 0 0 0 2 11H4V15H2.5A.5 .5 0 0 0 2.5 16H15.5A.5 .5 0 0 0 15.5 15H14.5V13H15.17A.5 .5 0 0 0 15.57 12.19L11.97 7.6A.6 .6 0 0 0 11.03 7.6L7.43 12.19A.5 .5 0 0 0 7.83 13H8.5V15H5V11H7A.5 .5 0 0 0 7.44 10.26L6.49 8.5H6.55A.5 .5 0 0 0 6.98 7.75L5.97 6H6A.5 .5 0 0 0 6.44 5.26Z');
