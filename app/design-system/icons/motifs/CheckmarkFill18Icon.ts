// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill18Icon = createIcon('CheckmarkFill18Icon', 18, 18, 'M7.08 11.85L4.57 8.95A.75 .75 0 0 0 3.43 9.93L6.51 13.49A.75 .75 0 0 0 7.65 13.49L14.57 5.49A.75 .75 0 0 0 13.43 4.51L7.08 11.85Z');
