// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ring and, over it, a disc with a card cut out. The inner panels are refilled at the
 * third nesting level, leaving a one-unit border and a stripe at y 16 to 17.
 */
export const CardFill30Icon = createIcon('CardFill30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4Z","fillRule":"evenodd"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9.75 10A1.75 1.75 0 0 0 8 11.75V18.25A1.75 1.75 0 0 0 9.75 20H20.25A1.75 1.75 0 0 0 22 18.25V11.75A1.75 1.75 0 0 0 20.25 10H9.75ZM9 11.75V16H21V11.75A.75 .75 0 0 0 20.25 11H9.75A.75 .75 0 0 0 9 11.75ZM9 18.25V17H21V18.25A.75 .75 0 0 1 20.25 19H9.75A.75 .75 0 0 1 9 18.25Z","fillRule":"evenodd"}]);
