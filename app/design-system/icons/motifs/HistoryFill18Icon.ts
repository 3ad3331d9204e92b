// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryFill18Icon = createIcon('HistoryFill18Icon', 18, 18, 'M3.48 11.56A6.1 6.1 0 0 1 2.9 9A.75 .75 0 0 0 1.4 9A7.6 7.6 0 0 0 16.06 11.78A7.6 7.6 0 0 0 3.77 3.44L3.72 2.39A.75 .75 0 0 0 2.22 2.46L2.36 5.47A.75 .75 0 0 0 3.11 6.19H6.12A.75 .75 0 0 0 6.12 4.69H4.64A6.09 6.09 0 0 1 14.66 11.22A6.1 6.1 0 0 1 3.48 11.56ZM9.75 5.44V8.97L12.1 10.26A.75 .75 0 0 1 11.38 11.58L8.64 10.07A.75 .75 0 0 1 8.25 9.41V5.44A.75 .75 0 0 1 9.75 5.44Z');
