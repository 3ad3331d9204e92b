// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandFill24Icon = createIcon('ExpandFill24Icon', 24, 24, 'M19.25 5.99L14.24 10.99A.87 .87 0 0 1 13.01 9.76L18.01 4.75H13.95A.87 .87 0 0 1 13.95 3H20.13A.88 .88 0 0 1 21 3.88V10.05A.87 .87 0 0 1 19.25 10.05V5.99ZM4.75 18.01L9.76 13.01A.87 .87 0 0 1 10.99 14.24L5.99 19.25H10.05A.87 .87 0 0 1 10.05 21H3.88A.88 .88 0 0 1 3 20.13V13.95A.87 .87 0 0 1 4.75 13.95V18.01Z');
