// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const BatteryOutline24Icon = createIcon('BatteryOutline24Icon', 24, 24, 'M3.5 6A1.5 1.5 0 0 0 2 7.5V16.5A1.5 1.5 0 0 0 3.5 18H18.9A1.5 1.5 0 0 0 20.4 16.5V14.39A.5 .5 0 0 0 20.5 14.4H21.5A.5 .5 0 0 0 22 13.9V10.1A.5 .5 0 0 0 21.5 9.6H20.5A.5 .5 0 0 0 20.4 9.61V7.5A1.5 1.5 0 0 0 18.9 6H3.5ZM3 7.5V16.5A.5 .5 0 0 0 3.5 17H18.9A.5 .5 0 0 0 19.4 16.5V7.5A.5 .5 0 0 0 18.9 7H3.5A.5 .5 0 0 0 3 7.5ZM4.4 8.16A.4 .4 0 0 0 4 8.56V15.44A.4 .4 0 0 0 4.4 15.84H8.4A.4 .4 0 0 0 8.8 15.44V8.56A.4 .4 0 0 0 8.4 8.16H4.4Z');
