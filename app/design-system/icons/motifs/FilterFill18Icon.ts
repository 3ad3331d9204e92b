// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const FilterFill18Icon = createIcon('FilterFill18Icon', 18, 18, 'M4.68 5.06H2.5A.5 .5 0 0 1 2.5 4.06H4.45A1.75 1.75 0 0 1 7.95 4.06H15.5A.5 .5 0 0 1 15.5 5.06H7.72A1.75 1.75 0 0 1 4.68 5.06ZM10.12 9.5H2.5A.5 .5 0 0 1 2.5 8.5H10.12A1.75 1.75 0 0 1 13.48 8.5H15.5A.5 .5 0 0 1 15.5 9.5H13.48A1.75 1.75 0 0 1 10.12 9.5ZM6.13 13.94H2.5A.5 .5 0 0 1 2.5 12.94H6.36A1.75 1.75 0 0 1 9.4 12.94H15.5A.5 .5 0 0 1 15.5 13.94H9.63A1.75 1.75 0 0 1 6.13 13.94Z');
