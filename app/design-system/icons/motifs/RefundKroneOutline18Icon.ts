// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The letters k and r are drawn as outlines, so no font is involved. Their stems share the
 * baseline y 11.2, while the k's slanted leg reaches slightly lower, to y 11.51.
 */
export const RefundKroneOutline18Icon = createIcon('RefundKroneOutline18Icon', 18, 18, 'M4.9 1.9V3.32A6.89 6.89 0 0 1 6.58 2.43A7 7 0 0 1 13.48 14.38A7 7 0 0 1 2 9A.5 .5 0 0 1 3 9A6 6 0 0 0 14.54 11.3A6 6 0 0 0 6.93 3.37A6.08 6.08 0 0 0 5.83 3.9H6.9A.5 .5 0 0 1 6.9 4.9H3.9V1.9A.5 .5 0 0 1 4.9 1.9ZM7.87 8.81L9.42 7.14L8.69 6.46L6.74 8.57V6.8H5.76V11.2H6.74V10.02L7.19 9.54L8.78 11.51L9.55 10.89L7.87 8.81ZM9.99 8.12V11.2H10.87V9.88Q10.87 9.36 11.13 9.17Q11.42 8.95 12.07 9.05L12.2 8.18Q11.4 8.06 10.87 8.31V8.12H9.99Z');
