// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileOutline30Icon = createIcon('MobileOutline30Icon', 30, 30, [{"type":"circle","cx":15,"cy":24.12,"r":0.9100000000000001},{"type":"path","d":"M8.5 25.13V4.88A1.88 1.88 0 0 1 10.38 3H19.63A1.88 1.88 0 0 1 21.5 4.88V25.13A1.87 1.87 0 0 1 19.63 27H10.38A1.87 1.87 0 0 1 8.5 25.13ZM9.5 25.13V4.88A.87 .87 0 0 1 10.38 4H19.63A.87 .87 0 0 1 20.5 4.88V25.13A.87 .87 0 0 1 19.63 26H10.38A.87 .87 0 0 1 9.5 25.13Z","fillRule":"evenodd"}]);
