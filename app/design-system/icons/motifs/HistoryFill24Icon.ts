// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryFill24Icon = createIcon('HistoryFill24Icon', 24, 24, 'M5.21 15.14A7.5 7.5 0 0 1 4.5 11.99A.87 .87 0 0 0 2.75 12.01A9.25 9.25 0 0 0 21.17 13.19A9.25 9.25 0 0 0 5.57 5.3L5.5 3.92A.87 .87 0 0 0 3.76 4L3.92 7.68A.88 .88 0 0 0 4.8 8.52H8.48A.87 .87 0 0 0 8.48 6.77H6.58L6.62 6.73A7.49 7.49 0 0 1 18.96 14.74A7.5 7.5 0 0 1 5.21 15.14ZM12.88 7.64V11.99L15.77 13.58A.87 .87 0 0 1 14.93 15.11L11.58 13.27A.88 .88 0 0 1 11.13 12.5V7.64A.87 .87 0 0 1 12.88 7.64Z');
