// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid star mirrored about x 15. Its points are rounded by arcs of about 1.12, and the
 * four upper and side inner corners by tiny ones of .12.
 */
export const FavouriteFill30Icon = createIcon('FavouriteFill30Icon', 30, 30, 'M13.95 3.82A1.12 1.12 0 0 1 16.05 3.82L18.83 10.97A.12 .12 0 0 0 18.93 11.05L25.63 11.84A1.13 1.13 0 0 1 26.22 13.81L21.13 18.12A.12 .12 0 0 0 21.09 18.25L23.08 25.42A1.12 1.12 0 0 1 21.44 26.7L15.06 23.11A.13 .13 0 0 0 14.94 23.11L8.56 26.7A1.12 1.12 0 0 1 6.92 25.42L8.91 18.25A.12 .12 0 0 0 8.87 18.12L3.78 13.81A1.12 1.12 0 0 1 4.37 11.84L11.07 11.05A.12 .12 0 0 0 11.17 10.97L13.95 3.82Z');
