// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two opposed arrows: the upper points left with its tip at 4.29,9, and the lower is its
 * half-turn about 15,15, ending at 25.71,21.
 */
export const ChangeDirectionOutline30Icon = createIcon('ChangeDirectionOutline30Icon', 30, 30, 'M9.15 13.85L4.65 9.35L4.29 9L4.65 8.65L9.15 4.15A.5 .5 0 0 1 9.85 4.85L6.21 8.5H25A.5 .5 0 0 1 25 9.5H6.21L9.85 13.15A.5 .5 0 0 1 9.15 13.85ZM20.85 16.15L25.71 21L20.85 25.85A.5 .5 0 0 1 20.15 25.15L23.79 21.5H5A.5 .5 0 0 1 5 20.5H23.79L20.15 16.85A.5 .5 0 0 1 20.85 16.15Z');
