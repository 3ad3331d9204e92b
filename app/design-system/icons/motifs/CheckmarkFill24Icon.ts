// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill24Icon = createIcon('CheckmarkFill24Icon', 24, 24, 'M8.92 17.39L4.78 12.16A1 1 0 0 0 3.22 13.4L8.14 19.62A1 1 0 0 0 9.7 19.62L20.78 5.62A1 1 0 0 0 19.22 4.38L8.92 17.39Z');
