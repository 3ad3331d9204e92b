// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two side windows and the sloping front one are cut from the body, which ends at y 13; the rail
 * from 14 is separate.
 */
export const TrainFill18Icon = createIcon('TrainFill18Icon', 18, 18, 'M6.29 4H2A1 1 0 0 0 1 5V12A1 1 0 0 0 2 13H14A3 3 0 0 0 16.12 7.88L13.41 5.17A4 4 0 0 0 10.59 4H7.71L5.35 1.65A.5 .5 0 0 0 4.65 2.35L6.29 4ZM12.83 6H11A.5 .5 0 0 0 10.5 6.5V9.5H15.94A1.97 1.97 0 0 0 15.41 8.59L12.83 6ZM2 6.5H5V9.5H2V6.5ZM9 6.5H6V9.5H9V6.5ZM1.15 14.15A.5 .5 0 0 0 1.5 15H14.5A.5 .5 0 0 0 14.5 14H1.5A.5 .5 0 0 0 1.15 14.15Z');
