// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid star mirrored about x 12; radius 1 arcs round its five points while the inner
 * corners stay sharp.
 */
export const FavouriteFill24Icon = createIcon('FavouriteFill24Icon', 24, 24, 'M11.06 3.65A1 1 0 0 1 12.94 3.65L14.86 9.03L19.77 9.4A1 1 0 0 1 20.32 11.18L16.57 14.18L18.14 19.67A1 1 0 0 1 16.67 20.81L12 18.08L7.33 20.81A1 1 0 0 1 5.86 19.67L7.43 14.18L3.68 11.18A1 1 0 0 1 4.23 9.4L9.14 9.03L11.06 3.65Z');
