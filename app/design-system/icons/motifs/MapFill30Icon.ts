// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MapFill30Icon = createIcon('MapFill30Icon', 30, 30, 'M3 6.79A.75 .75 0 0 1 3.5 6.08L10.66 3.59A.75 .75 0 0 1 11.18 3.6L18.8 6.61A.75 .75 0 0 0 19.36 6.61L25.97 3.92A.75 .75 0 0 1 27 4.61V23.21A.75 .75 0 0 1 26.5 23.92L19.34 26.41A.75 .75 0 0 1 18.82 26.4L11.2 23.39A.75 .75 0 0 0 10.64 23.39L4.03 26.08A.75 .75 0 0 1 3 25.39V6.79ZM11.59 5.32V22.04A.5 .5 0 0 1 10.59 22.04V5.32A.5 .5 0 0 1 11.59 5.32ZM19.41 24.68V7.96A.5 .5 0 0 0 18.41 7.96V24.68A.5 .5 0 0 0 19.41 24.68Z');
