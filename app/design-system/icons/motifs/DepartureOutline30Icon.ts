// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two concentric rings by clipping two-unit bands with a mask from radius 6 to 12. What
 * remains is 11 to 12 and 6 to 7, one unit each.
 */
export const DepartureOutline30Icon = createIcon('DepartureOutline30Icon', 30, 30, [{"type":"mask","id":"ring","shapes":[{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 9A6 6 0 0 0 15 21A6 6 0 0 0 15 9Z","fillRule":"evenodd","fill":"white"}]},{"type":"path","d":"M2 15A13 13 0 0 1 28 15A13 13 0 0 1 2 15ZM4 15A11 11 0 0 0 26 15A11 11 0 0 0 4 15ZM8 15A7 7 0 0 1 22 15A7 7 0 0 1 8 15ZM10 15A5 5 0 0 0 20 15A5 5 0 0 0 10 15Z","mask":"ring"}]);
