// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileFill30Icon = createIcon('MobileFill30Icon', 30, 30, 'M8.5 4.88A1.88 1.88 0 0 1 10.38 3H19.63A1.88 1.88 0 0 1 21.5 4.88V25.13A1.87 1.87 0 0 1 19.63 27H10.38A1.87 1.87 0 0 1 8.5 25.13V4.88ZM20.2 5.88H9.8V21.24H20.2V5.88ZM13.96 24.12A1.04 1.04 0 0 1 16.04 24.12A1.04 1.04 0 0 1 13.96 24.12Z');
