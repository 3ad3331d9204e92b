// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The centre hole runs opposite to the outline, so it stays open under either fill rule. Its
 * edges, y 6.98 and 11.02, are the inner edges of the bars.
 */
export const VovavOutline18Icon = createIcon('VovavOutline18Icon', 18, 18, 'M7.75 2.64L7.16 5.98H11.9L12.52 2.46A.5 .5 0 0 1 13.51 2.64L12.92 5.98H15.45A.5 .5 0 0 1 15.45 6.98H12.74L12.03 11.02H14.45A.5 .5 0 0 1 14.45 12.02H11.86L11.24 15.54A.5 .5 0 0 1 10.25 15.36L10.84 12.02H6.1L5.48 15.54A.5 .5 0 0 1 4.49 15.36L5.08 12.02H2.55A.5 .5 0 0 1 2.55 11.02H5.26L5.97 6.98H3.55A.5 .5 0 0 1 3.55 5.98H6.14L6.76 2.46A.5 .5 0 0 1 7.75 2.64ZM6.27 11.02H11.02L11.73 6.98H6.98L6.27 11.02Z');
