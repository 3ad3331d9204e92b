// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeOutline24Icon = createIcon('TimeOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4.56 14.95A8 8 0 0 1 19.44 9.05A8 8 0 0 1 4.56 14.95ZM12.5 7.24V12.07L15.34 13.96A.5 .5 0 0 1 14.78 14.8L11.72 12.76A.5 .5 0 0 1 11.5 12.34V7.24A.5 .5 0 0 1 12.5 7.24Z');
