// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a car facing right, with a headlight slot at y 9 to 10 open to the front edge. The windows
 * stop at x 6.25 and 7.25, leaving a one-unit pillar.
 */
export const CarFill18Icon = createIcon('CarFill18Icon', 18, 18, 'M1.5 12.5A.5 .5 0 0 1 1 12V8.39A.8 .8 0 0 1 1.44 7.68L2.6 7.1L3.69 4.49A.8 .8 0 0 1 4.43 4H10.26A1 1 0 0 1 11.05 4.39L13.28 7.25A.5 .5 0 0 0 13.59 7.43L15.83 7.81A1.4 1.4 0 0 1 16.99 9H15.75A.5 .5 0 0 0 15.75 10H17V12A.5 .5 0 0 1 16.5 12.5H14.94A2 2 0 0 1 11.06 12.5H6.44A2 2 0 0 1 2.56 12.5H1.5ZM6.25 5H4.57L3.68 7.11L6.25 7.19V5ZM7.25 7.22L12.1 7.36L10.26 5H7.25V7.22ZM3.5 12A1 1 0 0 1 5.5 12A1 1 0 0 1 3.5 12ZM13 11A1 1 0 0 0 13 13A1 1 0 0 0 13 11Z');
