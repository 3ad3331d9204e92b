// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bitten cookie with three chips of radius 1. The body arcs use sweep flag 0 and the bite
 * arcs flag 1, which is what bends the bites inward rather than outward.
 */
export const CookiesFill18Icon = createIcon('CookiesFill18Icon', 18, 18, 'M8.26 1.54A7.43 7.43 0 0 0 6.13 2.07A7.5 7.5 0 0 0 11.76 15.97A7.5 7.5 0 0 0 16.27 7.14A.5 .5 0 0 0 15.63 6.79A2.16 2.16 0 0 1 14.97 6.89A2.22 2.22 0 0 1 12.75 4.67A2.28 2.28 0 0 1 12.77 4.39A.5 .5 0 0 0 12.05 3.88A2.25 2.25 0 0 1 11.87 3.96A2.22 2.22 0 0 1 8.81 2.01A.5 .5 0 0 0 8.26 1.54ZM7.5 5A1 1 0 0 0 7.5 7A1 1 0 0 0 7.5 5ZM5.5 10.5A1 1 0 0 1 7.5 10.5A1 1 0 0 1 5.5 10.5ZM12 10A1 1 0 0 0 12 12A1 1 0 0 0 12 10Z');
