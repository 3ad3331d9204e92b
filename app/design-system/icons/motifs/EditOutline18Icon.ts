// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an outlined pencil: one silhouette with openings for the shaft, tip and cap. These wind
 * the same way as the silhouette, so an even-odd fill is needed to keep them open.
 */
export const EditOutline18Icon = createIcon('EditOutline18Icon', 18, 18, 'M13.86 2A.75 .75 0 0 0 12.8 2L11.56 3.25A.5 .5 0 0 0 10.95 3.86L3.54 11.27A.5 .5 0 0 0 2.87 11.94L2.15 15.32A.45 .45 0 0 0 2.68 15.85L6.06 15.13A.5 .5 0 0 0 6.73 14.46L14.14 7.05A.5 .5 0 0 0 14.75 6.44L16 5.2A.75 .75 0 0 0 16 4.14L13.86 2ZM6.04 13.74L13.39 6.39L11.61 4.61L4.26 11.96L6.04 13.74ZM3.71 12.81L3.3 14.7L5.19 14.29L3.71 12.81ZM12.31 3.9L14.1 5.69L15.12 4.67L13.33 2.88L12.31 3.9Z');
