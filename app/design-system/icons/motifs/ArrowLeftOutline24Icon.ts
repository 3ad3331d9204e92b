// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftOutline24Icon = createIcon('ArrowLeftOutline24Icon', 24, 24, 'M9.15 6.15L3.29 12L9.15 17.85A.5 .5 0 0 0 9.85 17.15L5.21 12.5H20A.5 .5 0 0 0 20 11.5H5.21L9.85 6.85A.5 .5 0 0 0 9.15 6.15Z');
