// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill30Icon = createIcon('CheckmarkFill30Icon', 30, 30, 'M10.77 22.4L4.78 14.93A1 1 0 0 0 3.22 16.19L9.99 24.63A1 1 0 0 0 11.55 24.63L26.78 5.63A1 1 0 0 0 25.22 4.37L10.77 22.4Z');
