// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline24Icon = createIcon('CheckmarkOutline24Icon', 24, 24, 'M8.92 18.19L4.39 12.47A.5 .5 0 0 0 3.61 13.09L8.53 19.31A.5 .5 0 0 0 9.31 19.31L20.39 5.31A.5 .5 0 0 0 19.61 4.69L8.92 18.19Z');
