// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill18Icon = createIcon('CheckmarkFill18Icon', 18, 18, 'M7.41 11.72L4.69 8.87A.75 .75 0 0 0 3.61 9.9L6.9 13.37A.75 .75 0 0 0 8.02 13.33L14.43 5.63A.75 .75 0 0 0 13.27 4.67L7.41 11.72Z');
