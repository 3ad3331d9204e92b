// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeFill18Icon = createIcon('TimeFill18Icon', 18, 18, 'M9 2A7 7 0 0 0 9 16A7 7 0 0 0 9 2ZM9.5 4.5V8.79L11.35 10.65A.5 .5 0 0 1 10.65 11.35L8.65 9.35A.5 .5 0 0 1 8.5 9V4.5A.5 .5 0 0 1 9.5 4.5Z');
