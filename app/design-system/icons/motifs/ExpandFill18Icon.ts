// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandFill18Icon = createIcon('ExpandFill18Icon', 18, 18, 'M14.6 4.46L10.8 8.26A.75 .75 0 0 1 9.74 7.2L13.54 3.4H10.52A.75 .75 0 0 1 10.52 1.9H15.35A.75 .75 0 0 1 16.1 2.65V7.48A.75 .75 0 0 1 14.6 7.48V4.46ZM3.4 13.54L7.2 9.74A.75 .75 0 0 1 8.26 10.8L4.46 14.6H7.48A.75 .75 0 0 1 7.48 16.1H2.65A.75 .75 0 0 1 1.9 15.35V10.52A.75 .75 0 0 1 3.4 10.52V13.54Z');
