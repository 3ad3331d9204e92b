// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TimeFill18Icon = createIcon('TimeFill18Icon', 18, 18, 'M9 2A7 7 0 0 0 9 16A7 7 0 0 0 9 2ZM9.5 5.36V8.99L11.62 10.4A.5 .5 0 0 1 11.06 11.24L8.72 9.68A.5 .5 0 0 1 8.5 9.26V5.36A.5 .5 0 0 1 9.5 5.36Z');
