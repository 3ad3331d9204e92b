// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryOutline18Icon = createIcon('HistoryOutline18Icon', 18, 18, 'M3.03 11.77A6.6 6.6 0 0 1 2.4 9A.5 .5 0 0 0 1.4 9A7.6 7.6 0 0 0 16.06 11.78A7.6 7.6 0 0 0 3.53 3.68A.5 .5 0 0 0 3.51 3.7L3.33 3.91L3.25 2.16A.5 .5 0 0 0 2.25 2.21L2.39 5.33A.5 .5 0 0 0 2.89 5.81H6.02A.5 .5 0 0 0 6.02 4.81H3.88L4.26 4.37A6.6 6.6 0 0 1 15.13 11.41A6.6 6.6 0 0 1 3.03 11.77ZM9.5 5.31V9.13L12.08 10.55A.5 .5 0 0 1 11.6 11.43L8.76 9.86A.5 .5 0 0 1 8.5 9.43V5.31A.5 .5 0 0 1 9.5 5.31Z');
