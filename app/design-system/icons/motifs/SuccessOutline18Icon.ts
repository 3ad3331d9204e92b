// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Both circles run the same way round, so the one-unit ring, radius 7.5 less 6.5, depends on
 * even-odd filling.
 */
export const SuccessOutline18Icon = createIcon('SuccessOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5.98 8.65L7.88 10.54L12.02 6.4A.5 .5 0 0 1 12.73 7.1L8.23 11.6A.5 .5 0 0 1 7.52 11.6L5.27 9.35A.5 .5 0 0 1 5.98 8.65Z');
