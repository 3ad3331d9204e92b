// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletFill30Icon = createIcon('TabletFill30Icon', 30, 30, 'M5.5 4.88A1.87 1.87 0 0 1 7.38 3H22.63A1.88 1.88 0 0 1 24.5 4.88V25.13A1.87 1.87 0 0 1 22.63 27H7.38A1.87 1.87 0 0 1 5.5 25.13V4.88ZM22.79 5.16H7.21V22.2H22.79V5.16ZM14.05 24.6A.95 .95 0 0 1 15.95 24.6A.95 .95 0 0 1 14.05 24.6Z');
