// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a headset in one continuous outline: the band runs over at radius 5 and back at radius 4,
 * giving one unit of thickness, and the cable from the right cup ends in the microphone box.
 */
export const CustomerServiceFill18Icon = createIcon('CustomerServiceFill18Icon', 18, 18, 'M13.98 6.5A5 5 0 0 0 4.02 6.5A1.63 1.63 0 0 0 2.5 8.13V9.88A1.63 1.63 0 0 0 4.13 11.5H5.5A.5 .5 0 0 0 6 11V7A.5 .5 0 0 0 5.5 6.5H5.03A4 4 0 0 1 12.97 6.5H12.5A.5 .5 0 0 0 12 7V11A.5 .5 0 0 0 12.5 11.5H13V12.29L11.29 14H11V13.5A.5 .5 0 0 0 10.5 13H8.5A.5 .5 0 0 0 8 13.5V15.5A.5 .5 0 0 0 8.5 16H10.5A.5 .5 0 0 0 11 15.5V15H11.5A.5 .5 0 0 0 11.85 14.85L13.85 12.85A.5 .5 0 0 0 14 12.5V11.5A1.62 1.62 0 0 0 15.5 9.88V8.13A1.62 1.62 0 0 0 13.98 6.5Z');
