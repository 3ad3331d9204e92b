// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 24-unit disc with a percent sign cut out. Both paths share the radius 9 circle, so the
 * rim and the disc line up; change that circle in both or they part.
 */
export const DiscountFill24Icon = createIcon('DiscountFill24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4Z","fillRule":"evenodd"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM7 10A2 2 0 0 1 11 10A2 2 0 0 1 7 10ZM14.65 8.45L8.25 14.85A.5 .5 0 0 0 8.95 15.55L15.35 9.15A.5 .5 0 0 0 14.65 8.45ZM8 10A1 1 0 0 1 10 10A1 1 0 0 1 8 10ZM14.6 12A2 2 0 0 0 14.6 16A2 2 0 0 0 14.6 12ZM14.6 13A1 1 0 0 0 14.6 15A1 1 0 0 0 14.6 13Z","fillRule":"evenodd"}]);
