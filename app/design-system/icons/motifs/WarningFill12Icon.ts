// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningFill12Icon = createIcon('WarningFill12Icon', 12, 12, [{"type":"path","d":"M6.89 1.13L11.04 9.03A1 1 0 0 1 10.15 10.5H1.85A1 1 0 0 1 .96 9.03L5.11 1.13A1 1 0 0 1 6.89 1.13Z","fillRule":"evenodd"},{"type":"path","d":"M11.04 9.03L6.89 1.13A1 1 0 0 0 5.11 1.13L.96 9.03A1 1 0 0 0 1.85 10.5H10.15A1 1 0 0 0 11.04 9.03ZM5.5 4.5A.5 .5 0 0 1 6.5 4.5V6.5A.5 .5 0 0 1 5.5 6.5V4.5ZM5.5 8A.5 .5 0 0 1 6.5 8A.5 .5 0 0 1 5.5 8Z","fillRule":"evenodd","fill":"#E5A80C"}]);
