// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeOutline24Icon = createIcon('TimeOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4.56 14.95A8 8 0 0 1 19.44 9.05A8 8 0 0 1 4.56 14.95ZM12.5 5.5V11.79L15.35 14.65A.5 .5 0 0 1 14.65 15.35L11.65 12.35A.5 .5 0 0 1 11.5 12V5.5A.5 .5 0 0 1 12.5 5.5Z');
