// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionFill30Icon = createIcon('PositionFill30Icon', 30, 30, 'M24.8 4.54A.5 .5 0 0 1 25.46 5.2L15.96 26.7A.5 .5 0 0 1 15.04 26.69L11.59 18.41L3.31 14.96A.5 .5 0 0 1 3.3 14.04L24.8 4.54Z');
