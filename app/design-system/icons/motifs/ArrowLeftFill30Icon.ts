// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftFill30Icon = createIcon('ArrowLeftFill30Icon', 30, 30, 'M4.04 14.29L3.34 15L4.04 15.71L11.04 22.71A1 1 0 0 0 12.46 21.29L7.16 16H25.25A1 1 0 0 0 25.25 14H7.16L12.46 8.71A1 1 0 0 0 11.04 7.29L4.04 14.29Z');
