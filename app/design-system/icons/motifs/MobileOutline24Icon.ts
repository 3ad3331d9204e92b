// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileOutline24Icon = createIcon('MobileOutline24Icon', 24, 24, [{"type":"circle","cx":12,"cy":18.84,"r":0.7000000000000001},{"type":"path","d":"M7 19.5V4.5A1.5 1.5 0 0 1 8.5 3H15.5A1.5 1.5 0 0 1 17 4.5V19.5A1.5 1.5 0 0 1 15.5 21H8.5A1.5 1.5 0 0 1 7 19.5ZM8 19.5V4.5A.5 .5 0 0 1 8.5 4H15.5A.5 .5 0 0 1 16 4.5V19.5A.5 .5 0 0 1 15.5 20H8.5A.5 .5 0 0 1 8 19.5Z","fillRule":"evenodd"}]);
