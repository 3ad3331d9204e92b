// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletOutline24Icon = createIcon('TabletOutline24Icon', 24, 24, [{"type":"circle","cx":12,"cy":19.02,"r":0.7000000000000001},{"type":"path","d":"M5 19.5V4.5A1.5 1.5 0 0 1 6.5 3H17.5A1.5 1.5 0 0 1 19 4.5V19.5A1.5 1.5 0 0 1 17.5 21H6.5A1.5 1.5 0 0 1 5 19.5ZM6 19.5V4.5A.5 .5 0 0 1 6.5 4H17.5A.5 .5 0 0 1 18 4.5V19.5A.5 .5 0 0 1 17.5 20H6.5A.5 .5 0 0 1 6 19.5Z","fillRule":"evenodd"}]);
