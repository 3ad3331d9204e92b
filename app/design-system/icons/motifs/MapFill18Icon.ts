// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MapFill18Icon = createIcon('MapFill18Icon', 18, 18, 'M2 4.38A.45 .45 0 0 1 2.31 3.96L6.47 2.55A.45 .45 0 0 1 6.77 2.56L11.22 4.26A.45 .45 0 0 0 11.54 4.26L15.39 2.74A.45 .45 0 0 1 16 3.16V13.62A.45 .45 0 0 1 15.69 14.04L11.53 15.45A.45 .45 0 0 1 11.23 15.44L6.78 13.74A.45 .45 0 0 0 6.46 13.74L2.61 15.26A.45 .45 0 0 1 2 14.84V4.38ZM7.29 3.72V12.84A.5 .5 0 0 1 6.29 12.84V3.72A.5 .5 0 0 1 7.29 3.72ZM11.71 14.28V5.16A.5 .5 0 0 0 10.71 5.16V14.28A.5 .5 0 0 0 11.71 14.28Z');
