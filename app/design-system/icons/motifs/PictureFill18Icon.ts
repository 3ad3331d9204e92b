// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PictureFill18Icon = createIcon('PictureFill18Icon', 18, 18, 'M2 3.13A1.12 1.12 0 0 1 3.13 2H14.88A1.13 1.13 0 0 1 16 3.13V14.88A1.13 1.13 0 0 1 14.88 16H3.13A1.12 1.12 0 0 1 2 14.88V3.13ZM10.26 6.2A1.26 1.26 0 0 1 12.78 6.2A1.26 1.26 0 0 1 10.26 6.2ZM2.66 12.56L6.56 8.4A.5 .5 0 0 1 7.27 8.39L10.04 11.15L11.51 9.69A.5 .5 0 0 1 12.21 9.69L15.33 12.81A.5 .5 0 0 1 14.63 13.51L11.86 10.75L10.39 12.21A.5 .5 0 0 1 9.69 12.21L6.93 9.46L3.38 13.24A.5 .5 0 0 1 2.66 12.56Z');
