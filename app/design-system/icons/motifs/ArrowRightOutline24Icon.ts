// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightOutline24Icon = createIcon('ArrowRightOutline24Icon', 24, 24, 'M14.85 6.15L20.71 12L14.85 17.85A.5 .5 0 0 1 14.15 17.15L18.79 12.5H4A.5 .5 0 0 1 4 11.5H18.79L14.15 6.85A.5 .5 0 0 1 14.85 6.15Z');
