// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A one-unit band comes from radii 7 and 6, and the end caps of .5 are half that width, so they
 * close it exactly.
 */
export const RefreshOutline18Icon = createIcon('RefreshOutline18Icon', 18, 18, 'M11.33 5.15H14.24L14.32 4.75L14.82 2.25A.5 .5 0 0 0 13.84 2.05L13.52 3.65A6.89 6.89 0 0 0 11.73 2.56A7 7 0 0 0 4.41 14.28A7 7 0 0 0 16 9A.5 .5 0 0 0 15 9A6 6 0 0 1 3.4 11.15A6 6 0 0 1 11.34 3.48A6.07 6.07 0 0 1 12.54 4.15H11.33A.5 .5 0 0 0 11.33 5.15Z');
