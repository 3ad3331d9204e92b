// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill30Icon = createIcon('CheckmarkFill30Icon', 30, 30, 'M11.52 22.13L5.05 14.76A1 1 0 0 0 3.55 16.08L10.82 24.36A1 1 0 0 0 12.37 24.31L26.49 5.91A1 1 0 0 0 24.91 4.69L11.52 22.13Z');
