// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeFill24Icon = createIcon('TimeFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12.5 7.24V12.07L15.34 13.96A.5 .5 0 0 1 14.78 14.8L11.72 12.76A.5 .5 0 0 1 11.5 12.34V7.24A.5 .5 0 0 1 12.5 7.24Z');
