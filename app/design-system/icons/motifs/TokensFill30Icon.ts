// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The ring, radius 12 less 11, merges with a solid radius 2.5 disc at 23 23, so both contours
 * detour around it.
 */
export const TokensFill30Icon = createIcon('TokensFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 21.56 25.05A2.5 2.5 0 0 0 25.05 21.56A12 12 0 0 0 15 3ZM23 20.5A2.5 2.5 0 0 1 24.3 20.87A11 11 0 0 0 15 4A11 11 0 0 0 15 26A11 11 0 0 0 20.87 24.3A2.5 2.5 0 0 1 23 20.5ZM15 10.5A4.5 4.5 0 0 0 15 19.5A4.5 4.5 0 0 0 15 10.5Z');
