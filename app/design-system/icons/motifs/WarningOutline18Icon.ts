// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningOutline18Icon = createIcon('WarningOutline18Icon', 18, 18, 'M10.1 1.46L16.85 14.16A1.25 1.25 0 0 1 15.75 16H2.25A1.25 1.25 0 0 1 1.15 14.16L7.9 1.46A1.25 1.25 0 0 1 10.1 1.46ZM9.22 1.93L15.97 14.63A.25 .25 0 0 1 15.75 15H2.25A.25 .25 0 0 1 2.03 14.63L8.78 1.93A.25 .25 0 0 1 9.22 1.93ZM8.5 6.5A.5 .5 0 0 1 9.5 6.5V10.5A.5 .5 0 0 1 8.5 10.5V6.5ZM8.38 12.38A.62 .62 0 0 1 9.63 12.38A.62 .62 0 0 1 8.38 12.38Z');
