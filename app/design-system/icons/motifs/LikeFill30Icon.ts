// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a heart with two highlight subpaths on the left lobe: a curved stroke and a dot of radius
 * 0.5 centred at (9, 7).
 */
export const LikeFill30Icon = createIcon('LikeFill30Icon', 30, 30, 'M3.15 10.05A6.3 6.3 0 0 1 15 7.07A6.3 6.3 0 0 1 26.85 10.05A6.3 6.3 0 0 1 25.63 13.77L16.61 26.09A2 2 0 0 1 13.39 26.09L4.46 13.89A6.3 6.3 0 0 1 3.15 10.05ZM5.02 8.21A4.8 4.8 0 0 0 4.67 10.47A.5 .5 0 0 0 5.66 10.38A3.8 3.8 0 0 1 7.01 7.14A.5 .5 0 0 0 6.36 6.37A4.8 4.8 0 0 0 5.02 8.21ZM9 6.5A.5 .5 0 0 0 9 7.5A.5 .5 0 0 0 9 6.5Z');
