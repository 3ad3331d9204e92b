// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionOutline18Icon = createIcon('PositionOutline18Icon', 18, 18, 'M14.96 3.69A.5 .5 0 0 0 14.31 3.04L2.31 8.04A.5 .5 0 0 0 2.31 8.96L7.09 10.91L9.04 15.69A.5 .5 0 0 0 9.96 15.69L14.96 3.69ZM3.81 8.49L13.57 4.43L9.51 14.19L7.86 10.14L3.81 8.49Z');
