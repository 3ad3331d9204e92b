// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body ends at y 22 and the rail starts at 23, leaving a one-unit gap; the windows are 5.5
 * units square.
 */
export const TrainFill30Icon = createIcon('TrainFill30Icon', 30, 30, 'M11.04 7H3A1 1 0 0 0 2 8V21A1 1 0 0 0 3 22H23.3A4.7 4.7 0 0 0 26.62 13.98L21.11 8.46A5 5 0 0 0 17.58 7H12.46L9.1 3.65A.5 .5 0 0 0 8.4 4.35L11.04 7ZM21.73 10.5H18A.5 .5 0 0 0 17.5 11V16.5H26.91A3.68 3.68 0 0 0 25.92 14.68L21.73 10.5ZM3 11H8.5V16.5H3V11ZM15 11H9.5V16.5H15V11ZM2.5 23A.5 .5 0 0 0 2.5 24H23.5A.5 .5 0 0 0 23.5 23H2.5Z');
