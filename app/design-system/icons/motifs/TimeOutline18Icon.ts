// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeOutline18Icon = createIcon('TimeOutline18Icon', 18, 18, 'M2 9A7 7 0 0 1 16 9A7 7 0 0 1 2 9ZM3.42 11.21A6 6 0 0 1 14.58 6.79A6 6 0 0 1 3.42 11.21ZM9.5 5.36V8.99L11.62 10.4A.5 .5 0 0 1 11.06 11.24L8.72 9.68A.5 .5 0 0 1 8.5 9.26V5.36A.5 .5 0 0 1 9.5 5.36Z');
