// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const EditFill18Icon = createIcon('EditFill18Icon', 18, 18, 'M12.8 2A.75 .75 0 0 1 13.86 2L16 4.14A.75 .75 0 0 1 16 5.2L14.75 6.44A.5 .5 0 0 0 14.62 6.22L11.78 3.38A.5 .5 0 0 0 11.56 3.25L12.8 2ZM13.92 6.92A.5 .5 0 0 0 14.14 7.05L6.73 14.46A.5 .5 0 0 0 6.64 14.33L3.67 11.36A.5 .5 0 0 0 3.54 11.27L10.95 3.86A.5 .5 0 0 0 11.08 4.08L13.92 6.92ZM2.87 11.94L2.15 15.32A.45 .45 0 0 0 2.68 15.85L6.06 15.13A.5 .5 0 0 1 5.93 15.04L2.96 12.07A.5 .5 0 0 1 2.87 11.94Z');
