// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightFill30Icon = createIcon('ArrowRightFill30Icon', 30, 30, 'M25.96 14.29L26.66 15L25.96 15.71L18.96 22.71A1 1 0 0 1 17.54 21.29L22.84 16H4.75A1 1 0 0 1 4.75 14H22.84L17.54 8.71A1 1 0 0 1 18.96 7.29L25.96 14.29Z');
