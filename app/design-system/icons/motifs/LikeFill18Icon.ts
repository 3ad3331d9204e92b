// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a heart with a second subpath for the short curved highlight, 1 unit thick, that follows
 * the left lobe's edge.
 */
export const LikeFill18Icon = createIcon('LikeFill18Icon', 18, 18, 'M5.78 2.46A3.75 3.75 0 0 0 2.76 8.43L8.03 15.59A1.2 1.2 0 0 0 9.97 15.59L15.24 8.44A3.76 3.76 0 0 0 12.22 2.46A3.75 3.75 0 0 0 9 4.29A3.75 3.75 0 0 0 5.78 2.46ZM3.54 6.41A2.25 2.25 0 0 1 5.01 4.1A.5 .5 0 0 1 5.35 5.04A1.25 1.25 0 0 0 4.53 6.32A.5 .5 0 0 1 3.54 6.41Z');
