// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightOutline30Icon = createIcon('ArrowRightOutline30Icon', 30, 30, 'M18.6 7.65L25.96 15L18.6 22.35A.5 .5 0 0 1 17.9 21.65L24.04 15.5H4.75A.5 .5 0 0 1 4.75 14.5H24.04L17.9 8.35A.5 .5 0 0 1 18.6 7.65Z');
