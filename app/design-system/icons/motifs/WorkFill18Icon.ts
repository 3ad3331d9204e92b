// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WorkFill18Icon = createIcon('WorkFill18Icon', 18, 18, 'M6 3.25A1.25 1.25 0 0 1 7.25 2H10.75A1.25 1.25 0 0 1 12 3.25V4.5H14.75A1.25 1.25 0 0 1 16 5.75V7.68Q13.25 9.11 10.5 9.42V9.2A.7 .7 0 0 0 9.8 8.5H8.2A.7 .7 0 0 0 7.5 9.2V9.42Q4.75 9.11 2 7.68V5.75A1.25 1.25 0 0 1 3.25 4.5H6V3.25ZM7 4.5H11V3.25A.25 .25 0 0 0 10.75 3H7.25A.25 .25 0 0 0 7 3.25V4.5ZM2 8.8Q4.75 10.14 7.5 10.42V10.8A.7 .7 0 0 0 8.2 11.5H9.8A.7 .7 0 0 0 10.5 10.8V10.42Q13.25 10.14 16 8.8V13.25A1.25 1.25 0 0 1 14.75 14.5H3.25A1.25 1.25 0 0 1 2 13.25V8.8Z');
