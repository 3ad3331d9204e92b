// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshOutline30Icon = createIcon('RefreshOutline30Icon', 30, 30, 'M23.06 4.36L22.64 7.51A.5 .5 0 0 1 22.14 7.94H18.36A.5 .5 0 0 1 18.36 6.94H20.8A9.88 9.88 0 0 0 17.64 5.44A10 10 0 0 0 8.92 23.03A10 10 0 0 0 25 15A.5 .5 0 0 1 26 15A11 11 0 0 1 4.22 17.29A11 11 0 0 1 21.77 6.42L22.06 4.22A.5 .5 0 0 1 23.06 4.36Z');
