// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Newspaper with a solid front sheet and a folded strip opened at x=13 to 15. Text lines and
 * picture are subpaths; the picture's inner rectangle fills again under even-odd counting, giving
 * a framed block.
 */
export const NewspaperFill18Icon = createIcon('NewspaperFill18Icon', 18, 18, 'M2 2.5A.5 .5 0 0 1 2.5 2H12.5A.5 .5 0 0 1 13 2.5V4.5H15.5A.5 .5 0 0 1 16 5V14.25A1.75 1.75 0 0 1 14.25 16H3.75A1.75 1.75 0 0 1 2 14.25V2.5ZM13 14.25A.75 .75 0 0 0 13.75 15H14.25A.75 .75 0 0 0 15 14.25V5.5H13V14.25ZM4 4.5A.5 .5 0 0 1 4.5 4H10.5A.5 .5 0 0 1 10.5 5H4.5A.5 .5 0 0 1 4 4.5ZM4.5 6.25A.5 .5 0 0 0 4.5 7.25H10.5A.5 .5 0 0 0 10.5 6.25H4.5ZM4 9.5A.5 .5 0 0 1 4.5 9H5.5A.5 .5 0 0 1 5.5 10H4.5A.5 .5 0 0 1 4 9.5ZM11 9H7V14H11V9ZM8 10V13H10V10H8ZM4.5 12A.5 .5 0 0 0 4.5 13H5.5A.5 .5 0 0 0 5.5 12H4.5Z');
