// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a plus spanning 9 to 21 inside a ring of radii 12 and 11, which stays hollow only under
 * even-odd.
 */
export const AddOutline30Icon = createIcon('AddOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM15 9A.5 .5 0 0 1 15.5 9.5V14.5H20.5A.5 .5 0 0 1 20.5 15.5H15.5V20.5A.5 .5 0 0 1 14.5 20.5V15.5H9.5A.5 .5 0 0 1 9.5 14.5H14.5V9.5A.5 .5 0 0 1 15 9Z');
