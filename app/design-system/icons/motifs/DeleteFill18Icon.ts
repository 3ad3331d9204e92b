// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteFill18Icon = createIcon('DeleteFill18Icon', 18, 18, 'M6.7 3.1V2.25A1.25 1.25 0 0 1 7.95 1H10.05A1.25 1.25 0 0 1 11.3 2.25V3.1H14A.5 .5 0 0 1 14 4.1H4A.5 .5 0 0 1 4 3.1H6.7ZM7.7 3.1H10.3V2.25A.25 .25 0 0 0 10.05 2H7.95A.25 .25 0 0 0 7.7 2.25V3.1ZM4.38 4.2H13.62L13.02 15.93A1.12 1.12 0 0 1 11.89 17H6.11A1.13 1.13 0 0 1 4.98 15.93L4.38 4.2ZM8 7.2V13.8A.5 .5 0 0 1 7 13.8V7.2A.5 .5 0 0 1 8 7.2ZM11 13.8V7.2A.5 .5 0 0 0 10 7.2V13.8A.5 .5 0 0 0 11 13.8Z');
