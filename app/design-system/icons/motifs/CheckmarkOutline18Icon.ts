// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline18Icon = createIcon('CheckmarkOutline18Icon', 18, 18, 'M7.08 12.24L4.38 9.11A.5 .5 0 0 0 3.62 9.77L6.7 13.33A.5 .5 0 0 0 7.46 13.33L14.38 5.33A.5 .5 0 0 0 13.62 4.67L7.08 12.24Z');
