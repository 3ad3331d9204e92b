// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a headset in one closed outline, its band lying between radii 8 and 7. The short cubic
 * curves at x 23 and x 7 are straight joins, .03 units long, between the band's ends and the ear
 * cups.
 */
export const CustomerServiceFill30Icon = createIcon('CustomerServiceFill30Icon', 30, 30, 'M23 11.03C23 11.02 23 11.01 23 11A8 8 0 0 0 7 11C7 11.01 7 11.02 7 11.03A2.37 2.37 0 0 0 5 13.38V16.63A2.38 2.38 0 0 0 7.38 19H9.5A.5 .5 0 0 0 10 18.5V11.5A.5 .5 0 0 0 9.5 11H8A7 7 0 0 1 22 11H20.5A.5 .5 0 0 0 20 11.5V18.5A.5 .5 0 0 0 20.5 19H22V21.29L18.79 24.5H17.5V23.5A.5 .5 0 0 0 17 23H14A.5 .5 0 0 0 13.5 23.5V26.5A.5 .5 0 0 0 14 27H17A.5 .5 0 0 0 17.5 26.5V25.5H19A.5 .5 0 0 0 19.35 25.35L22.85 21.85A.5 .5 0 0 0 23 21.5V18.97A2.38 2.38 0 0 0 25 16.63V13.38A2.38 2.38 0 0 0 23 11.03Z');
