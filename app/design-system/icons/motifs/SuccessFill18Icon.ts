// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * White disc first, then a larger disc with the check mark cut out. Radius 5.5 spans the whole
 * mark yet stays hidden inside 7.5.
 */
export const SuccessFill18Icon = createIcon('SuccessFill18Icon', 18, 18, [{"type":"path","d":"M3.5 9A5.5 5.5 0 0 1 14.5 9A5.5 5.5 0 0 1 3.5 9Z","fill":"white"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM5.98 8.65L7.88 10.54L12.02 6.4A.5 .5 0 0 1 12.73 7.1L8.23 11.6A.5 .5 0 0 1 7.52 11.6L5.27 9.35A.5 .5 0 0 1 5.98 8.65Z","fillRule":"evenodd"}]);
