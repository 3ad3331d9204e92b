// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two stacked beds, each with a sleeper's head as a ring. The lower bed is the upper one moved
 * down 8 units, so both halves must be edited together.
 */
export const Sleep6BedsFill18Icon = createIcon('Sleep6BedsFill18Icon', 18, 18, 'M7 2.5A.5 .5 0 0 1 7.5 2H14A2 2 0 0 1 16 4V7H16.5A.5 .5 0 0 1 16.5 8H1.5A.5 .5 0 0 1 1 7.5V3.5A.5 .5 0 0 1 2 3.5V7H7V2.5ZM4.5 7A2 2 0 0 1 4.5 3A2 2 0 0 1 4.5 7ZM3.5 5A1 1 0 0 1 5.5 5A1 1 0 0 1 3.5 5ZM7 10.5A.5 .5 0 0 1 7.5 10H14A2 2 0 0 1 16 12V15H16.5A.5 .5 0 0 1 16.5 16H1.5A.5 .5 0 0 1 1 15.5V11.5A.5 .5 0 0 1 2 11.5V15H7V10.5ZM4.5 15A2 2 0 0 1 4.5 11A2 2 0 0 1 4.5 15ZM3.5 13A1 1 0 0 1 5.5 13A1 1 0 0 1 3.5 13Z');
