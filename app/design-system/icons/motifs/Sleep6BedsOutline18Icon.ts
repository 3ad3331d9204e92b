// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Stacked beds with hollow mattresses, the lower a copy of the upper 8 units down. Each head
 * belongs to its bed's outer contour, and only its inner circle is a separate hole.
 */
export const Sleep6BedsOutline18Icon = createIcon('Sleep6BedsOutline18Icon', 18, 18, 'M7.5 2A.5 .5 0 0 0 7 2.5V7H4.5A2 2 0 0 0 4.5 3A2 2 0 0 0 4.5 7H2V3.5A.5 .5 0 0 0 1 3.5V7.5A.5 .5 0 0 0 1.5 8H16.5A.5 .5 0 0 0 16.5 7H16V4A2 2 0 0 0 14 2H7.5ZM8 6.5V3H14A1 1 0 0 1 15 4V6.5H8ZM3.5 5A1 1 0 0 1 5.5 5A1 1 0 0 1 3.5 5ZM7.5 10A.5 .5 0 0 0 7 10.5V15H4.5A2 2 0 0 0 4.5 11A2 2 0 0 0 4.5 15H2V11.5A.5 .5 0 0 0 1 11.5V15.5A.5 .5 0 0 0 1.5 16H16.5A.5 .5 0 0 0 16.5 15H16V12A2 2 0 0 0 14 10H7.5ZM8 14.5V11H14A1 1 0 0 1 15 12V14.5H8ZM3.5 13A1 1 0 0 1 5.5 13A1 1 0 0 1 3.5 13Z');
