// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftOutline30Icon = createIcon('ArrowLeftOutline30Icon', 30, 30, 'M11.4 7.65L4.04 15L11.4 22.35A.5 .5 0 0 0 12.1 21.65L5.96 15.5H25.25A.5 .5 0 0 0 25.25 14.5H5.96L12.1 8.35A.5 .5 0 0 0 11.4 7.65Z');
