// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline18Icon = createIcon('CheckmarkOutline18Icon', 18, 18, 'M7.34 12.34L4.26 9.07A.5 .5 0 0 0 3.54 9.75L7 13.44A.5 .5 0 0 0 7.75 13.42L14.49 5.22A.5 .5 0 0 0 13.71 4.58L7.34 12.34Z');
