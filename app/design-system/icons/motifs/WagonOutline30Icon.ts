// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Roof strip, windows and lower panel are cut at y 8, 11 and 17.5, each leaving one unit of body
 * before the next.
 */
export const WagonOutline30Icon = createIcon('WagonOutline30Icon', 30, 30, 'M15.38 7L11.32 3.62A.5 .5 0 0 0 10.68 4.38L13.82 7H3A1 1 0 0 0 2 8V21A1 1 0 0 0 3 22H27A1 1 0 0 0 28 21V8A1 1 0 0 0 27 7H15.38ZM3 10V8H27V10H3ZM3 11V16.5H10.5V11H3ZM18.5 11H11.5V16.5H18.5V11ZM27 16.5V11H19.5V16.5H27ZM3 17.5V21H27V17.5H3ZM4 23A.5 .5 0 0 0 4 24H26A.5 .5 0 0 0 26 23H4Z');
