// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an outlined pencil on 24 units. The shaft and tip openings wind against the silhouette but
 * the cap opening winds with it, so that one stays open only under even-odd.
 */
export const EditOutline24Icon = createIcon('EditOutline24Icon', 24, 24, 'M15.5 3.79L16.09 3.21A2 2 0 0 1 18.91 3.21L20.79 5.09A2 2 0 0 1 20.79 7.91L19.5 9.21L9.21 19.5L8.85 19.85A.5 .5 0 0 1 8.6 19.99L8.34 20.04L3.6 20.99A.5 .5 0 0 1 3.01 20.4L3.96 15.66L4.01 15.4A.5 .5 0 0 1 4.15 15.15L14.79 4.5L15.5 3.79ZM15.5 5.21L5.21 15.5L8.5 18.79L18.79 8.5L15.5 5.21ZM19.5 7.79L16.21 4.5L16.79 3.91A1 1 0 0 1 18.21 3.91L20.09 5.79A1 1 0 0 1 20.09 7.21L19.5 7.79ZM7.49 19.19L4.81 16.51L4.14 19.86L7.49 19.19Z');
