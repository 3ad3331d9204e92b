// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Arc radii 10.58 and 9.52 set the line at about one unit. The second arrow mirrors the first
 * through 15 15, as 24.37 5.72 does 5.63 24.28.
 */
export const UpdateOutline30Icon = createIcon('UpdateOutline30Icon', 30, 30, 'M4.86 12.35A10.58 10.58 0 0 1 24.07 9.44L24.37 5.72A.5 .5 0 0 1 25.37 5.8L24.95 11.05A.5 .5 0 0 1 24.43 11.51L19.18 11.3A.5 .5 0 0 1 19.22 10.3L23.52 10.47A9.52 9.52 0 0 0 5.82 12.61A.5 .5 0 0 1 4.86 12.35ZM25.14 17.65A10.58 10.58 0 0 1 5.93 20.56L5.63 24.28A.5 .5 0 0 1 4.63 24.2L5.05 18.95A.5 .5 0 0 1 5.57 18.49L10.82 18.7A.5 .5 0 0 1 10.78 19.7L6.48 19.53A9.52 9.52 0 0 0 24.18 17.39A.5 .5 0 0 1 25.14 17.65Z');
