// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two one-unit rings by masking wider ones. The mask passes radii 3.5 to 7.5, which trims
 * the bands 6.5 to 8.5 and 2.5 to 4.5 to 6.5 to 7.5 and 3.5 to 4.5.
 */
export const DepartureOutline18Icon = createIcon('DepartureOutline18Icon', 18, 18, [{"type":"mask","id":"ring","shapes":[{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 5.5A3.5 3.5 0 0 0 9 12.5A3.5 3.5 0 0 0 9 5.5Z","fillRule":"evenodd","fill":"white"}]},{"type":"path","d":"M.5 9A8.5 8.5 0 0 1 17.5 9A8.5 8.5 0 0 1 .5 9ZM2.5 9A6.5 6.5 0 0 0 15.5 9A6.5 6.5 0 0 0 2.5 9ZM4.5 9A4.5 4.5 0 0 1 13.5 9A4.5 4.5 0 0 1 4.5 9ZM6.5 9A2.5 2.5 0 0 0 11.5 9A2.5 2.5 0 0 0 6.5 9Z","mask":"ring"}]);
