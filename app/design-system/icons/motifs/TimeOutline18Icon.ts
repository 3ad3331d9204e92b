// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeOutline18Icon = createIcon('TimeOutline18Icon', 18, 18, 'M2 9A7 7 0 0 1 16 9A7 7 0 0 1 2 9ZM3.42 11.21A6 6 0 0 1 14.58 6.79A6 6 0 0 1 3.42 11.21ZM9.5 4.5V8.79L11.85 11.15A.5 .5 0 0 1 11.15 11.85L8.65 9.35A.5 .5 0 0 1 8.5 9V4.5A.5 .5 0 0 1 9.5 4.5Z');
