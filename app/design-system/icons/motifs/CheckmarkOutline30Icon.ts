// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline30Icon = createIcon('CheckmarkOutline30Icon', 30, 30, 'M11.39 23.41L4.18 15.14A.5 .5 0 0 0 3.42 15.8L11.04 24.53A.5 .5 0 0 0 11.81 24.5L26.6 5.1A.5 .5 0 0 0 25.8 4.5L11.39 23.41Z');
