// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two openings within the card leave a border and a stripe at y 12 to 13, each one unit thick. The
 * arrow band has the same weight, from radii 9 and 8.
 */
export const RefundCardOutline24Icon = createIcon('RefundCardOutline24Icon', 24, 24, 'M8.99 6.49H5.49V2.99A.5 .5 0 0 1 6.49 2.99V4.88A8.86 8.86 0 0 1 8.89 3.55A9 9 0 0 1 17.76 18.91A9 9 0 0 1 3 12A.5 .5 0 0 1 4 12A8 8 0 0 0 19.39 15.06A8 8 0 0 0 7.35 5.49H8.99A.5 .5 0 0 1 8.99 6.49ZM8.5 8A1.5 1.5 0 0 0 7 9.5V14.5A1.5 1.5 0 0 0 8.5 16H15.5A1.5 1.5 0 0 0 17 14.5V9.5A1.5 1.5 0 0 0 15.5 8H8.5ZM8 12H16V9.5A.5 .5 0 0 0 15.5 9H8.5A.5 .5 0 0 0 8 9.5V12ZM8 14.5V13H16V14.5A.5 .5 0 0 1 15.5 15H8.5A.5 .5 0 0 1 8 14.5Z');
