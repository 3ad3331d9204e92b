// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningFill30Icon = createIcon('WarningFill30Icon', 30, 30, [{"type":"path","d":"M16.76 3.65L27.26 23.05A2 2 0 0 1 25.5 26H4.5A2 2 0 0 1 2.74 23.05L13.24 3.65A2 2 0 0 1 16.76 3.65Z","fillRule":"evenodd"},{"type":"path","d":"M27.26 23.05L16.76 3.65A2 2 0 0 0 13.24 3.65L2.74 23.05A2 2 0 0 0 4.5 26H25.5A2 2 0 0 0 27.26 23.05ZM14.5 10A.5 .5 0 0 1 15.5 10V18A.5 .5 0 0 1 14.5 18V10ZM14.13 20.88A.87 .87 0 0 1 15.88 20.88A.87 .87 0 0 1 14.13 20.88Z","fillRule":"evenodd","fill":"#E5A80C"}]);
