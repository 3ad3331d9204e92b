// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a down arrow as shaft and chevron; in one even-odd path their overlap, from y 13.94 down,
 * would cancel out.
 */
export const ArrowDownFill18Icon = createIcon('ArrowDownFill18Icon', 18, 19, [{"type":"path","d":"M9.75 4V15A.75 .75 0 0 1 8.25 15V4A.75 .75 0 0 1 9.75 4Z","fillRule":"evenodd"},{"type":"path","d":"M9 16.06L13.03 12.03A.75 .75 0 0 0 11.97 10.97L9 13.94L6.03 10.97A.75 .75 0 0 0 4.97 12.03L9 16.06Z","fillRule":"evenodd"}]);
