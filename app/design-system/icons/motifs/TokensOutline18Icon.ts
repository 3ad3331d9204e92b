// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The small disc at 14 14 is hollow: the ring's contours bulge round it at radius 1.75, and the
 * last subpath cuts a .75 hole.
 */
export const TokensOutline18Icon = createIcon('TokensOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 15.39 12.93A1.75 1.75 0 0 1 12.93 15.39A7.5 7.5 0 0 1 1.5 9ZM15.5 9A6.5 6.5 0 0 1 14.57 12.35A1.75 1.75 0 0 0 12.35 14.57A6.5 6.5 0 0 1 2.5 9A6.5 6.5 0 0 1 15.5 9ZM6 9A3 3 0 0 1 12 9A3 3 0 0 1 6 9ZM7 9A2 2 0 0 1 11 9A2 2 0 0 1 7 9ZM14 13.25A.75 .75 0 0 0 14 14.75A.75 .75 0 0 0 14 13.25Z');
