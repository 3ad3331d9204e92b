// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two concentric rings through a mask spanning radii 4.5 to 9. The two-unit bands straddle
 * its edges, so half of each survives: 8 to 9 and 4.5 to 5.5. The path's mask value must match the
 * mask's id.
 */
export const DepartureOutline24Icon = createIcon('DepartureOutline24Icon', 24, 24, [{"type":"mask","id":"ring","shapes":[{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 7.5A4.5 4.5 0 0 0 12 16.5A4.5 4.5 0 0 0 12 7.5Z","fillRule":"evenodd","fill":"white"}]},{"type":"path","d":"M2 12A10 10 0 0 1 22 12A10 10 0 0 1 2 12ZM4 12A8 8 0 0 0 20 12A8 8 0 0 0 4 12ZM6.5 12A5.5 5.5 0 0 1 17.5 12A5.5 5.5 0 0 1 6.5 12ZM8.5 12A3.5 3.5 0 0 0 15.5 12A3.5 3.5 0 0 0 8.5 12Z","mask":"ring"}]);
