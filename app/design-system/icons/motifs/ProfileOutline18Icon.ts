// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A separate opening hollows the body, with shoulder radius 2.5 reduced to 1.5 and the top edge
 * moved from y 10 to 11. The head is a ring from radii 2.75 and 1.75.
 */
export const ProfileOutline18Icon = createIcon('ProfileOutline18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 4.22 13.4L4.55 11.94A2.5 2.5 0 0 1 6.99 10H11.01A2.5 2.5 0 0 1 13.45 11.94L13.78 13.4A6.5 6.5 0 0 0 9 2.5ZM6.25 6.25A2.75 2.75 0 0 1 11.75 6.25A2.75 2.75 0 0 1 6.25 6.25ZM7.37 6.89A1.75 1.75 0 0 1 10.63 5.61A1.75 1.75 0 0 1 7.37 6.89ZM9 15.5A6.5 6.5 0 0 1 5.07 14.18L5.53 12.16A1.5 1.5 0 0 1 6.99 11H11.01A1.5 1.5 0 0 1 12.47 12.16L12.93 14.18A6.5 6.5 0 0 1 9 15.5Z');
