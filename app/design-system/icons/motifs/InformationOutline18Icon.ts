// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed "i" inside a group clipped to the 18-unit canvas. The group's clipPath must match
 * the id in defs; the drawing spans 1.5 to 16.5, so nothing is trimmed.
 */
export const InformationOutline18Icon = createIcon('InformationOutline18Icon', 18, 18, [{"type":"g","clipPath":"canvas","shapes":[{"type":"path","d":"M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM8.38 5.63A.62 .62 0 0 1 9.63 5.63A.62 .62 0 0 1 8.38 5.63ZM8.5 8A.5 .5 0 0 1 9.5 8V12A.5 .5 0 0 1 8.5 12V8Z","fillRule":"evenodd"}]},{"type":"defs","shapes":[{"type":"clipPath","id":"canvas","shapes":[{"type":"rect","width":18,"height":18,"fill":"white"}]}]}]);
