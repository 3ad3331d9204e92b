// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkOutline24Icon = createIcon('CheckmarkOutline24Icon', 24, 24, 'M9.35 18.4L4.18 12.39A.5 .5 0 0 0 3.42 13.05L9 19.53A.5 .5 0 0 0 9.78 19.5L20.6 5.1A.5 .5 0 0 0 19.8 4.5L9.35 18.4Z');
