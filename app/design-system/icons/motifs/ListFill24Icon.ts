// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ListFill24Icon = createIcon('ListFill24Icon', 24, 24, 'M2.38 4.36A1.3 1.3 0 0 0 4.22 6.2A1.3 1.3 0 0 0 2.38 4.36ZM21.5 5.2H7.06A.5 .5 0 0 0 7.06 6.2H21.5A.5 .5 0 0 0 21.5 5.2ZM2 12A1.3 1.3 0 0 1 4.6 12A1.3 1.3 0 0 1 2 12ZM21.5 11.5H7.06A.5 .5 0 0 0 7.06 12.5H21.5A.5 .5 0 0 0 21.5 11.5ZM2 18.72A1.3 1.3 0 0 1 4.6 18.72A1.3 1.3 0 0 1 2 18.72ZM21.5 17.8H7.06A.5 .5 0 0 0 7.06 18.8H21.5A.5 .5 0 0 0 21.5 17.8Z');
