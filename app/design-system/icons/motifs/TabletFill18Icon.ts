// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletFill18Icon = createIcon('TabletFill18Icon', 18, 18, 'M3.5 3.13A1.12 1.12 0 0 1 4.63 2H13.38A1.13 1.13 0 0 1 14.5 3.13V14.88A1.13 1.13 0 0 1 13.38 16H4.63A1.13 1.13 0 0 1 3.5 14.88V3.13ZM13.51 3.26H4.49V13.2H13.51V3.26ZM8.45 14.6A.55 .55 0 0 1 9.55 14.6A.55 .55 0 0 1 8.45 14.6Z');
