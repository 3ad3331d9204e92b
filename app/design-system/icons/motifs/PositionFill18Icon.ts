// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionFill18Icon = createIcon('PositionFill18Icon', 18, 18, 'M14.31 3.04A.5 .5 0 0 1 14.96 3.69L9.96 15.69A.5 .5 0 0 1 9.04 15.69L7.09 10.91L2.31 8.96A.5 .5 0 0 1 2.31 8.04L14.31 3.04Z');
