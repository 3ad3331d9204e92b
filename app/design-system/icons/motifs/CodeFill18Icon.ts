// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a tile spanning 2 to 16 on both axes, with a slash between two chevrons mirrored about x
 * 9. The slash winds like the tile, so cutting it out takes an even-odd fill.
 */
export const CodeFill18Icon = createIcon('CodeFill18Icon', 18, 18, 'M3.13 2A1.13 1.13 0 0 0 2 3.13V14.88A1.13 1.13 0 0 0 3.13 16H14.88A1.13 1.13 0 0 0 16 14.88V3.13A1.12 1.12 0 0 0 14.88 2H3.13ZM8.57 12.26L10.39 6.02A.5 .5 0 0 0 9.43 5.74L7.61 11.98A.5 .5 0 0 0 8.57 12.26ZM11.44 6.32L13.65 8.66A.5 .5 0 0 1 13.65 9.34L11.44 11.68A.5 .5 0 0 1 10.72 11L12.6 9L10.72 7A.5 .5 0 0 1 11.44 6.32ZM7.28 7L5.4 9L7.28 11A.5 .5 0 0 1 6.56 11.68L4.35 9.34A.5 .5 0 0 1 4.35 8.66L6.56 6.32A.5 .5 0 0 1 7.28 7Z');
