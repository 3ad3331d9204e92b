// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MapFill24Icon = createIcon('MapFill24Icon', 24, 24, 'M3 5.97A.6 .6 0 0 1 3.41 5.4L8.73 3.57A.6 .6 0 0 1 9.14 3.58L14.84 5.79A.6 .6 0 0 0 15.28 5.79L20.18 3.83A.6 .6 0 0 1 21 4.39V18.03A.6 .6 0 0 1 20.59 18.6L15.27 20.43A.6 .6 0 0 1 14.86 20.42L9.16 18.21A.6 .6 0 0 0 8.72 18.21L3.82 20.17A.6 .6 0 0 1 3 19.61V5.97ZM9.61 4.96V17.12A.5 .5 0 0 1 8.61 17.12V4.96A.5 .5 0 0 1 9.61 4.96ZM15.39 19.04V6.88A.5 .5 0 0 0 14.39 6.88V19.04A.5 .5 0 0 0 15.39 19.04Z');
