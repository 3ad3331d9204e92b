// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ListFill18Icon = createIcon('ListFill18Icon', 18, 18, 'M2.04 2.92A1.04 1.04 0 0 0 2.04 5A1.04 1.04 0 0 0 2.04 2.92ZM16.5 3.88H5.1A.5 .5 0 0 0 5.1 4.88H16.5A.5 .5 0 0 0 16.5 3.88ZM1 9A1.04 1.04 0 0 1 3.08 9A1.04 1.04 0 0 1 1 9ZM16.5 8.5H5.1A.5 .5 0 0 0 5.1 9.5H16.5A.5 .5 0 0 0 16.5 8.5ZM1 14.04A1.04 1.04 0 0 1 3.08 14.04A1.04 1.04 0 0 1 1 14.04ZM16.5 13.12H5.1A.5 .5 0 0 0 5.1 14.12H16.5A.5 .5 0 0 0 16.5 13.12Z');
