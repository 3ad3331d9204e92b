// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A solid phone with an arrow leaving to the right. The body is notched from y 7.5 to 10.5,
 * leaving one unit clear above and below the shaft.
 */
export const ShareFill18Icon = createIcon('ShareFill18Icon', 18, 18, 'M4.25 2A1.25 1.25 0 0 0 3 3.25V13H11V10.5H7A1.5 1.5 0 0 1 7 7.5H11V3.25A1.25 1.25 0 0 0 9.75 2H4.25ZM5.5 4A.5 .5 0 0 1 6 3.5H8A.5 .5 0 0 1 8 4.5H6A.5 .5 0 0 1 5.5 4ZM12.37 5.91L14.87 8.66A.5 .5 0 0 1 14.87 9.34L12.37 12.09A.5 .5 0 0 1 11.63 11.41L13.37 9.5H7A.5 .5 0 0 1 7 8.5H13.37L11.63 6.59A.5 .5 0 0 1 12.37 5.91ZM11 14.75V14H3V14.75A1.25 1.25 0 0 0 4.25 16H9.75A1.25 1.25 0 0 0 11 14.75Z');
