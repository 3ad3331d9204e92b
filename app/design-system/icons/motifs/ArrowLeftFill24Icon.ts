// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowLeftFill24Icon = createIcon('ArrowLeftFill24Icon', 24, 24, 'M3.29 11.29L2.59 12L3.29 12.71L8.79 18.21A1 1 0 0 0 10.21 16.79L6.41 13H20A1 1 0 0 0 20 11H6.41L10.21 7.21A1 1 0 0 0 8.79 5.79L3.29 11.29Z');
