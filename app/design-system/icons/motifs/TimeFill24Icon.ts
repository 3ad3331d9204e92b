// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeFill24Icon = createIcon('TimeFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12.5 5.5V11.79L15.35 14.65A.5 .5 0 0 1 14.65 15.35L11.65 12.35A.5 .5 0 0 1 11.5 12V5.5A.5 .5 0 0 1 12.5 5.5Z');
