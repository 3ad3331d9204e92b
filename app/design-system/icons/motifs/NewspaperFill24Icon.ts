// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Newspaper on a 24 grid, its front sheet ending at x=17 where the side strip opens. The picture
 * is two nested rectangles, so even-odd filling leaves a one-unit gap around a solid 3 by 2.5
 * block.
 */
export const NewspaperFill24Icon = createIcon('NewspaperFill24Icon', 24, 24, 'M3.5 3A.5 .5 0 0 0 3 3.5V19A2 2 0 0 0 5 21H19A2 2 0 0 0 21 19V6.5A.5 .5 0 0 0 20.5 6H17V3.5A.5 .5 0 0 0 16.5 3H3.5ZM17 7V19A1 1 0 0 0 18 20H19A1 1 0 0 0 20 19V7H17ZM5.5 5.5A.5 .5 0 0 0 5.5 6.5H14.5A.5 .5 0 0 0 14.5 5.5H5.5ZM5 8.5A.5 .5 0 0 1 5.5 8H14.5A.5 .5 0 0 1 14.5 9H5.5A.5 .5 0 0 1 5 8.5ZM5 11.5A.5 .5 0 0 1 5.5 11H8.5A.5 .5 0 0 1 8.5 12H5.5A.5 .5 0 0 1 5 11.5ZM15 11H10V15.5H15V11ZM11 12V14.5H14V12H11ZM5.5 14.5A.5 .5 0 0 0 5.5 15.5H8.5A.5 .5 0 0 0 8.5 14.5H5.5ZM5.5 17.5A.5 .5 0 0 0 5.5 18.5H14.5A.5 .5 0 0 0 14.5 17.5H5.5Z');
