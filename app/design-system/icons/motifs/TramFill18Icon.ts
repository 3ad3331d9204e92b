// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The door cut, x 7 to 10, runs down to y 12, past the windows' end at 9.5, and leaves one unit of
 * body below it.
 */
export const TramFill18Icon = createIcon('TramFill18Icon', 18, 18, 'M4.15 2A.5 .5 0 0 1 4.65 1.5H8.15A.5 .5 0 0 1 8.15 2.5H7.47L8.73 4H13.45A2.5 2.5 0 0 1 15.87 5.9L16.93 10.14A2.3 2.3 0 0 1 14.7 13H2A1 1 0 0 1 1 12V5A1 1 0 0 1 2 4H7.43L6.17 2.5H4.65A.5 .5 0 0 1 4.15 2ZM2 6H6V9.5H2V6ZM10 6H7V12H10V6ZM14.86 6H11.5A.5 .5 0 0 0 11 6.5V9.5H15.74L14.9 6.14A1.63 1.63 0 0 0 14.86 6ZM1.15 14.15A.5 .5 0 0 0 1.5 15H14.5A.5 .5 0 0 0 14.5 14H1.5A.5 .5 0 0 0 1.15 14.15Z');
