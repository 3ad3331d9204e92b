// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshOutline18Icon = createIcon('RefreshOutline18Icon', 18, 18, 'M14.18 2.44L13.92 4.39A.5 .5 0 0 1 13.42 4.82H11.08A.5 .5 0 0 1 11.08 3.82H11.94A5.92 5.92 0 0 0 10.59 3.27A6 6 0 0 0 5.35 13.82A6 6 0 0 0 15 9A.5 .5 0 0 1 16 9A7 7 0 0 1 2.67 12.05A7 7 0 0 1 13.05 3.34L13.18 2.3A.5 .5 0 0 1 14.18 2.44Z');
