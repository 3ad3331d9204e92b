// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bin with a solid body and two upright slots. Further subpaths open the handle, y 2 to 3,
 * and the lid, y 4 to 5.5, so the lid shows as a one-unit frame above the body.
 */
export const DeleteFill18Icon = createIcon('DeleteFill18Icon', 18, 18, 'M7.25 1A1.25 1.25 0 0 0 6 2.25V3H4.38A.88 .88 0 0 0 3.5 3.88V5.63A.88 .88 0 0 0 4.38 6.5H4.5V15.75A1.25 1.25 0 0 0 5.75 17H12.25A1.25 1.25 0 0 0 13.5 15.75V6.5H13.63A.88 .88 0 0 0 14.5 5.63V3.88A.87 .87 0 0 0 13.63 3H12V2.25A1.25 1.25 0 0 0 10.75 1H7.25ZM11 3H7V2.25A.25 .25 0 0 1 7.25 2H10.75A.25 .25 0 0 1 11 2.25V3ZM13.5 4H4.5V5.5H13.5V4ZM7.5 8A.5 .5 0 0 0 7 8.5V14A.5 .5 0 0 0 8 14V8.5A.5 .5 0 0 0 7.5 8ZM10 8.5A.5 .5 0 0 1 11 8.5V14A.5 .5 0 0 1 10 14V8.5Z');
