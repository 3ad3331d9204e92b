// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletOutline30Icon = createIcon('TabletOutline30Icon', 30, 30, [{"type":"circle","cx":15,"cy":24.36,"r":0.9500000000000001},{"type":"path","d":"M5.5 25.13V4.88A1.87 1.87 0 0 1 7.38 3H22.63A1.88 1.88 0 0 1 24.5 4.88V25.13A1.87 1.87 0 0 1 22.63 27H7.38A1.87 1.87 0 0 1 5.5 25.13ZM6.5 25.13V4.88A.88 .88 0 0 1 7.38 4H22.63A.88 .88 0 0 1 23.5 4.87V25.13A.87 .87 0 0 1 22.63 26H7.38A.88 .88 0 0 1 6.5 25.13Z","fillRule":"evenodd"}]);
