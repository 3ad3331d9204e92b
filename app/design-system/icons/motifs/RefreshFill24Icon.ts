// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The band is 9.5 - 7.5 = 2 units wide, matching the arrowhead bar from y 5.31 to 7.31 and the
 * radius 1 ends.
 */
export const RefreshFill24Icon = createIcon('RefreshFill24Icon', 24, 24, 'M18.32 7.31H19.14L19.3 6.51L20.05 2.76A1 1 0 0 0 18.09 2.37L17.68 4.38A9.37 9.37 0 0 0 15.71 3.25A9.5 9.5 0 0 0 5.77 19.17A9.5 9.5 0 0 0 21.5 12A1 1 0 0 0 19.5 12A7.5 7.5 0 0 1 5 14.69A7.5 7.5 0 0 1 14.93 5.1A7.76 7.76 0 0 1 15.4 5.31H14.57A1 1 0 0 0 14.57 7.31H18.32Z');
