// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two outward corner arrows with 1-unit lines; shaft and head form one contour per arrow, so
 * no overlap needs resolving.
 */
export const ExpandOutline18Icon = createIcon('ExpandOutline18Icon', 18, 18, 'M10.85 7.85L15 3.71V7A.5 .5 0 0 0 16 7V2.5A.5 .5 0 0 0 15.5 2H11A.5 .5 0 0 0 11 3H14.29L10.15 7.15A.5 .5 0 0 0 10.85 7.85ZM7.15 10.15L3 14.29V11A.5 .5 0 0 0 2 11V15.5A.5 .5 0 0 0 2.5 16H7A.5 .5 0 0 0 7 15H3.71L7.85 10.85A.5 .5 0 0 0 7.15 10.15Z');
