// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryOutline24Icon = createIcon('HistoryOutline24Icon', 24, 24, 'M4.53 15.46A8.25 8.25 0 0 1 3.75 12A.5 .5 0 0 0 2.75 12A9.25 9.25 0 0 0 21.17 13.19A9.25 9.25 0 0 0 5.34 5.53A.5 .5 0 0 0 5.32 5.55L4.91 6.03L4.8 3.58A.5 .5 0 0 0 3.8 3.62L3.98 7.47A.5 .5 0 0 0 4.47 7.95H8.32A.5 .5 0 0 0 8.32 6.95H5.44L6.07 6.21A8.25 8.25 0 0 1 19.66 15.01A8.25 8.25 0 0 1 4.53 15.46ZM12.5 7.45V12.23L15.74 14.01A.5 .5 0 0 1 15.26 14.89L11.76 12.96A.5 .5 0 0 1 11.5 12.52V7.45A.5 .5 0 0 1 12.5 7.45Z');
