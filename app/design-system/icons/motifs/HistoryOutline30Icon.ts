// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryOutline30Icon = createIcon('HistoryOutline30Icon', 30, 30, 'M4.82 19.72A11.25 11.25 0 0 1 3.75 15A.5 .5 0 0 0 2.75 15A12.25 12.25 0 0 0 27.14 16.57A12.25 12.25 0 0 0 6.18 6.43A.5 .5 0 0 0 6.16 6.45L5.33 7.42L5.16 3.7A.5 .5 0 0 0 4.16 3.74L4.4 8.91A.5 .5 0 0 0 4.89 9.39H10.06A.5 .5 0 0 0 10.06 8.39H5.81L6.91 7.11A11.25 11.25 0 0 1 24.11 21.53A11.25 11.25 0 0 1 4.82 19.72ZM15.5 8.89V15.41L19.94 17.85A.5 .5 0 0 1 19.46 18.73L14.76 16.14A.5 .5 0 0 1 14.5 15.7V8.89A.5 .5 0 0 1 15.5 8.89Z');
