// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionFill24Icon = createIcon('PositionFill24Icon', 24, 24, 'M18.81 4.54A.5 .5 0 0 1 19.46 5.19L12.96 20.69A.5 .5 0 0 1 12.03 20.68L9.59 14.41L3.32 11.97A.5 .5 0 0 1 3.31 11.04L18.81 4.54Z');
