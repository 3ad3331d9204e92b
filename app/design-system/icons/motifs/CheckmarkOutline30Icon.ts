// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline30Icon = createIcon('CheckmarkOutline30Icon', 30, 30, 'M10.77 23.2L4.39 15.25A.5 .5 0 0 0 3.61 15.87L10.38 24.31A.5 .5 0 0 0 11.16 24.31L26.39 5.31A.5 .5 0 0 0 25.61 4.69L10.77 23.2Z');
