// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const UpdateOutline24Icon = createIcon('UpdateOutline24Icon', 24, 24, 'M3.7 9.83A8.66 8.66 0 0 1 19.27 7.21L19.49 4.48A.5 .5 0 0 1 20.49 4.56L20.15 8.81A.5 .5 0 0 1 19.63 9.27L15.38 9.1A.5 .5 0 0 1 15.42 8.1L18.73 8.23A7.6 7.6 0 0 0 17.77 6.9A7.66 7.66 0 0 0 4.66 10.09A.5 .5 0 0 1 3.7 9.83ZM20.3 14.17A8.66 8.66 0 0 1 4.73 16.79L4.51 19.52A.5 .5 0 0 1 3.51 19.44L3.85 15.19A.5 .5 0 0 1 4.37 14.73L8.62 14.9A.5 .5 0 0 1 8.58 15.9L5.27 15.77A7.6 7.6 0 0 0 6.23 17.1A7.66 7.66 0 0 0 19.34 13.91A.5 .5 0 0 1 20.3 14.17Z');
