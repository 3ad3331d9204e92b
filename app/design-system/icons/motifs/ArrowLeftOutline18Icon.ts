// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftOutline18Icon = createIcon('ArrowLeftOutline18Icon', 18, 18, 'M3.15 8.65L2.79 9L3.15 9.35L6.65 12.85A.5 .5 0 0 0 7.35 12.15L4.71 9.5H14.5A.5 .5 0 0 0 14.5 8.5H4.71L7.35 5.85A.5 .5 0 0 0 6.65 5.15L3.15 8.65Z');
