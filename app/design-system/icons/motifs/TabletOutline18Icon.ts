// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletOutline18Icon = createIcon('TabletOutline18Icon', 18, 18, [{"type":"circle","cx":9,"cy":14.46,"r":0.55},{"type":"path","d":"M3.5 14.88V3.13A1.12 1.12 0 0 1 4.63 2H13.38A1.13 1.13 0 0 1 14.5 3.13V14.88A1.13 1.13 0 0 1 13.38 16H4.63A1.13 1.13 0 0 1 3.5 14.88ZM4.5 14.88V3.13A.12 .12 0 0 1 4.63 3H13.38A.12 .12 0 0 1 13.5 3.13V14.88A.12 .12 0 0 1 13.38 15H4.63A.13 .13 0 0 1 4.5 14.88Z","fillRule":"evenodd"}]);
