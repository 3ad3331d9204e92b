// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an up arrow, the down arrow flipped by y = 19 - y: the tip at 16.06 lands on 2.94.
 */
export const ArrowUpFill18Icon = createIcon('ArrowUpFill18Icon', 18, 19, [{"type":"path","d":"M8.25 15V4A.75 .75 0 0 1 9.75 4V15A.75 .75 0 0 1 8.25 15Z","fillRule":"evenodd"},{"type":"path","d":"M9 2.94L4.97 6.97A.75 .75 0 0 0 6.03 8.03L9 5.06L11.97 8.03A.75 .75 0 0 0 13.03 6.97L9 2.94Z","fillRule":"evenodd"}]);
