// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a plus inside a ring from circles of radius 7.5 and 6.5; all subpaths run clockwise, so
 * hollowness needs even-odd filling.
 */
export const AddOutline18Icon = createIcon('AddOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM9 5.5A.5 .5 0 0 1 9.5 6V8.5H12A.5 .5 0 0 1 12 9.5H9.5V12A.5 .5 0 0 1 8.5 12V9.5H6A.5 .5 0 0 1 6 8.5H8.5V6A.5 .5 0 0 1 9 5.5Z');
