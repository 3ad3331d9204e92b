// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a rounded square with an f cut out as a notch in a single contour, open at the bottom
 * between x 9.38 and 11.36.
 */
export const Facebook18Icon = createIcon('Facebook18Icon', 18, 18, 'M3.27 2.56A.7 .7 0 0 0 2.57 3.26V14.61A.7 .7 0 0 0 3.27 15.31H9.38V10.37H7.71V8.44H9.38V7C9.38 5.4 10.4 4.48 11.95 4.48C12.6 4.48 13.1 4.52 13.34 4.56V6.28H12.3C11.6 6.28 11.36 6.6 11.36 7.2V8.44H13.27L13.02 10.37H11.36V15.31H14.62A.7 .7 0 0 0 15.32 14.61V3.26A.7 .7 0 0 0 14.62 2.56H3.27Z');
