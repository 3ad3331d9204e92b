// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningFill18Icon = createIcon('WarningFill18Icon', 18, 18, [{"type":"path","d":"M10.1 1.46L16.85 14.16A1.25 1.25 0 0 1 15.75 16H2.25A1.25 1.25 0 0 1 1.15 14.16L7.9 1.46A1.25 1.25 0 0 1 10.1 1.46Z","fillRule":"evenodd"},{"type":"path","d":"M16.85 14.16L10.1 1.46A1.25 1.25 0 0 0 7.9 1.46L1.15 14.16A1.25 1.25 0 0 0 2.25 16H15.75A1.25 1.25 0 0 0 16.85 14.16ZM8.5 6.5A.5 .5 0 0 1 9.5 6.5V10.5A.5 .5 0 0 1 8.5 10.5V6.5ZM8.38 12.38A.62 .62 0 0 1 9.63 12.38A.62 .62 0 0 1 8.38 12.38Z","fillRule":"evenodd","fill":"#E5A80C"}]);
