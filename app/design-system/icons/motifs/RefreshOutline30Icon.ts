// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outer radius 11.5 and inner 10.5 must change together, along with the tail points at x 26.5 and
 * 25.5, to keep the width constant.
 */
export const RefreshOutline30Icon = createIcon('RefreshOutline30Icon', 30, 30, 'M19.42 8.14H23.58L23.66 7.74L24.41 3.99A.5 .5 0 0 0 23.43 3.79L22.87 6.61A11.35 11.35 0 0 0 19.49 4.41A11.5 11.5 0 0 0 7.45 23.68A11.5 11.5 0 0 0 26.5 15A.5 .5 0 0 0 25.5 15A10.5 10.5 0 0 1 4.57 16.24A10.5 10.5 0 0 1 21.96 7.14H19.42A.5 .5 0 0 0 19.42 8.14Z');
