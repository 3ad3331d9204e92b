// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileOutline18Icon = createIcon('MobileOutline18Icon', 18, 18, 'M5 3.13A1.12 1.12 0 0 1 6.13 2H11.88A1.13 1.13 0 0 1 13 3.13V14.88A1.13 1.13 0 0 1 11.88 16H6.13A1.13 1.13 0 0 1 5 14.88V3.13ZM6 14.88V3.13A.12 .12 0 0 1 6.13 3H11.88A.12 .12 0 0 1 12 3.13V14.88A.12 .12 0 0 1 11.88 15H6.13A.13 .13 0 0 1 6 14.88ZM9 13.76A.56 .56 0 0 0 9 14.88A.56 .56 0 0 0 9 13.76Z');
