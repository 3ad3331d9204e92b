// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ListFill30Icon = createIcon('ListFill30Icon', 30, 30, 'M4.13 4.98A1.62 1.62 0 0 0 4.13 8.23A1.62 1.62 0 0 0 4.13 4.98ZM27 6.52H8.76A.5 .5 0 0 0 8.76 7.52H27A.5 .5 0 0 0 27 6.52ZM2.5 15A1.62 1.62 0 0 1 5.75 15A1.62 1.62 0 0 1 2.5 15ZM27 14.5H8.76A.5 .5 0 0 0 8.76 15.5H27A.5 .5 0 0 0 27 14.5ZM2.5 23.4A1.62 1.62 0 0 1 5.75 23.4A1.62 1.62 0 0 1 2.5 23.4ZM27 22.48H8.76A.5 .5 0 0 0 8.76 23.48H27A.5 .5 0 0 0 27 22.48Z');
