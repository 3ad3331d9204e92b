// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeFill30Icon = createIcon('TimeFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15.5 8.56V15.19L19.42 17.8A.5 .5 0 0 1 18.86 18.64L14.72 15.88A.5 .5 0 0 1 14.5 15.46V8.56A.5 .5 0 0 1 15.5 8.56Z');
