// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a compass as a ring between radii 7.5 and 6.5, with a hollow north pointer, an N and three
 * ticks. Both circles wind the same way, as do both pointer triangles, so hollowing them takes an
 * even-odd fill.
 */
export const CompassOutline18Icon = createIcon('CompassOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM9.47 3.34L10.47 6.34A.5 .5 0 0 1 10 7H8A.5 .5 0 0 1 7.53 6.34L8.53 3.34A.5 .5 0 0 1 9.47 3.34ZM9 5.1L9.3 6H8.7L9 5.1ZM7 8.5V12A.5 .5 0 0 0 8 12V9.85L10.12 12.33A.5 .5 0 0 0 11 12V8.5A.5 .5 0 0 0 10 8.5V10.65L7.88 8.17A.5 .5 0 0 0 7 8.5ZM3.5 8.5A.5 .5 0 0 0 3.5 9.5H4A.5 .5 0 0 0 4 8.5H3.5ZM13.5 9A.5 .5 0 0 1 14 8.5H14.5A.5 .5 0 0 1 14.5 9.5H14A.5 .5 0 0 1 13.5 9ZM9 13.5A.5 .5 0 0 0 8.5 14V14.5A.5 .5 0 0 0 9.5 14.5V14A.5 .5 0 0 0 9 13.5Z');
