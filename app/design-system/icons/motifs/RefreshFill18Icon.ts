// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshFill18Icon = createIcon('RefreshFill18Icon', 18, 18, 'M14.24 2.72L13.99 4.6A.75 .75 0 0 1 13.25 5.25H11A.75 .75 0 0 1 10.69 3.82A5.66 5.66 0 0 0 10.45 3.75A5.5 5.5 0 0 0 5.66 13.42A5.5 5.5 0 0 0 14.5 9.01A.75 .75 0 0 1 16 8.99A7 7 0 0 1 2.67 12.05A7 7 0 0 1 12.68 3.1L12.76 2.53A.75 .75 0 0 1 14.24 2.72Z');
