// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Sun and ridge are both subpaths inside a solid frame. The ridge is a closed band, out along one
 * edge and back along the other, with .5 radius ends giving one unit of width.
 */
export const PictureFill24Icon = createIcon('PictureFill24Icon', 24, 24, 'M3 4.5A1.5 1.5 0 0 1 4.5 3H19.5A1.5 1.5 0 0 1 21 4.5V19.5A1.5 1.5 0 0 1 19.5 21H4.5A1.5 1.5 0 0 1 3 19.5V4.5ZM13.62 8.4A1.62 1.62 0 0 1 16.86 8.4A1.62 1.62 0 0 1 13.62 8.4ZM3.82 16.76L8.92 11.32A.5 .5 0 0 1 9.63 11.31L13.36 15.03L15.39 13.01A.5 .5 0 0 1 16.09 13.01L20.17 17.09A.5 .5 0 0 1 19.47 17.79L15.74 14.07L13.71 16.09A.5 .5 0 0 1 13.01 16.09L9.29 12.38L4.54 17.44A.5 .5 0 0 1 3.82 16.76Z');
