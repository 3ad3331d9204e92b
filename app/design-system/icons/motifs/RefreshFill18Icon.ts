// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Arc and arrowhead form one closed contour. Radii 7.25 and 5.75 give a 1.5 unit band, so the
 * round tail end uses .75.
 */
export const RefreshFill18Icon = createIcon('RefreshFill18Icon', 18, 18, 'M13.83 5.4H14.45L14.57 4.8L15.17 1.8A.75 .75 0 0 0 13.7 1.5L13.36 3.2A7.15 7.15 0 0 0 11.83 2.33A7.25 7.25 0 0 0 4.24 14.47A7.25 7.25 0 0 0 16.25 9A.75 .75 0 0 0 14.75 9A5.75 5.75 0 0 1 3.63 11.06A5.75 5.75 0 0 1 11.25 3.71A5.94 5.94 0 0 1 11.66 3.9H10.83A.75 .75 0 0 0 10.83 5.4H13.83Z');
