// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body is two shapes with bare space from y 13 to 14 as the dividing line; the slot and dot
 * are holes.
 */
export const TabletFill18Icon = createIcon('TabletFill18Icon', 18, 18, 'M3.87 2.37A1.25 1.25 0 0 0 3.5 3.25V13H14.5V3.25A1.25 1.25 0 0 0 13.25 2H4.75A1.25 1.25 0 0 0 3.87 2.37ZM8 4A.5 .5 0 0 1 8.5 3.5H9.5A.5 .5 0 0 1 9.5 4.5H8.5A.5 .5 0 0 1 8 4ZM12.5 3.5A.5 .5 0 0 0 12.5 4.5A.5 .5 0 0 0 12.5 3.5ZM14.5 14H3.5V14.75A1.25 1.25 0 0 0 4.75 16H13.25A1.25 1.25 0 0 0 14.5 14.75V14Z');
