// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CheckmarkFill24Icon = createIcon('CheckmarkFill24Icon', 24, 24, 'M9.45 17.44L4.84 12.11A.87 .87 0 0 0 3.51 13.26L8.83 19.4A.88 .88 0 0 0 10.19 19.35L20.52 5.7A.87 .87 0 0 0 19.13 4.65L9.45 17.44Z');
