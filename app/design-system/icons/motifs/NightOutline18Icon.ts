// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlines a crescent with walls one unit thick: the outer arcs have radii 7.5 and 6.5 about one
 * centre, the inner ones 7.1 and 8.1 about another.
 */
export const NightOutline18Icon = createIcon('NightOutline18Icon', 18, 18, 'M3.5 2A.5 .5 0 0 0 3 2.5V3H2.5A.5 .5 0 0 0 2.5 4H3V4.5A.5 .5 0 0 0 4 4.5V4H4.5A.5 .5 0 0 0 4.5 3H4V2.5A.5 .5 0 0 0 3.5 2ZM8.5 16.5A7.5 7.5 0 0 1 1.64 12.02A7.1 7.1 0 0 0 11.52 2.14A7.5 7.5 0 0 1 8.5 16.5ZM8.5 15.5A6.5 6.5 0 0 1 4.64 14.23A8.1 8.1 0 0 0 13.73 5.14A6.5 6.5 0 0 1 8.5 15.5ZM7.5 6.75A.5 .5 0 0 1 8.5 6.75V7.25H9A.5 .5 0 0 1 9 8.25H8.5V8.75A.5 .5 0 0 1 7.5 8.75V8.25H7A.5 .5 0 0 1 7 7.25H7.5V6.75Z');
