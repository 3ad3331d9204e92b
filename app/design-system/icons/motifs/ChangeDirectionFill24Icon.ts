// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two opposed arrows related by a half turn about 12,12: each point x,y of one is 24-x,24-y
 * in the other.
 */
export const ChangeDirectionFill24Icon = createIcon('ChangeDirectionFill24Icon', 24, 24, 'M9 12.06L4.5 8.06L3.87 7.5L4.5 6.94L9 2.94A.75 .75 0 0 1 10 4.06L6.97 6.75H19A.75 .75 0 0 1 19 8.25H6.97L10 10.94A.75 .75 0 0 1 9 12.06ZM15 11.94L19.5 15.94L20.13 16.5L19.5 17.06L15 21.06A.75 .75 0 0 1 14 19.94L17.03 17.25H5A.75 .75 0 0 1 5 15.75H17.03L14 13.06A.75 .75 0 0 1 15 11.94Z');
