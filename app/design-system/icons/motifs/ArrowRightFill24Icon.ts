// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightFill24Icon = createIcon('ArrowRightFill24Icon', 24, 24, 'M20.71 11.29L21.41 12L20.71 12.71L15.21 18.21A1 1 0 0 1 13.79 16.79L17.59 13H4A1 1 0 0 1 4 11H17.59L13.79 7.21A1 1 0 0 1 15.21 5.79L20.71 11.29Z');
