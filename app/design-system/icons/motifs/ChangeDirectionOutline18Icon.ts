// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two thin opposed arrows, a half turn apart about 9,9; the lower tip lists extra points
 * along the same straight edges.
 */
export const ChangeDirectionOutline18Icon = createIcon('ChangeDirectionOutline18Icon', 18, 18, 'M6.65 8.85L3.29 5.5L3.65 5.15L6.65 2.15A.5 .5 0 0 1 7.35 2.85L5.21 5H14A.5 .5 0 0 1 14 6H5.21L7.35 8.15A.5 .5 0 0 1 6.65 8.85ZM11.35 9.15L14.35 12.15L14.71 12.5L14.35 12.85L11.35 15.85A.5 .5 0 0 1 10.65 15.15L12.79 13H4A.5 .5 0 0 1 4 12H12.79L10.65 9.85A.5 .5 0 0 1 11.35 9.15Z');
