// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid envelope as flap and body, parted by a gap of about 1 unit. The two corner creases
 * wind against the body, so they cut through under either SVG fill rule.
 */
export const EMailFill18Icon = createIcon('EMailFill18Icon', 18, 18, 'M1.78 3.41A.5 .5 0 0 1 2.23 3.53L8 8.65A1.5 1.5 0 0 0 10 8.65L15.77 3.53A.5 .5 0 0 1 16.22 3.41A2 2 0 0 0 15 3H3A2 2 0 0 0 1.78 3.41ZM1.41 3.78A2 2 0 0 0 1 5V13A2 2 0 0 0 3 15H15A2 2 0 0 0 17 13V5A2 2 0 0 0 16.59 3.78A.5 .5 0 0 1 16.43 4.27L10.66 9.4A2.5 2.5 0 0 1 7.34 9.4L1.57 4.27A.5 .5 0 0 1 1.41 3.78ZM1.58 13.73L4.74 8.73A.5 .5 0 0 1 5.58 9.27L2.42 14.27A.5 .5 0 0 1 1.58 13.73ZM15.58 14.27L12.42 9.27A.5 .5 0 0 1 13.26 8.73L16.42 13.73A.5 .5 0 0 1 15.58 14.27Z');
