// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc with a percent sign cut out. The first path is a 1-unit rim; in the second,
 * even-odd filling opens the radius 1.5 circles and refills their radius .5 centres.
 */
export const DiscountFill18Icon = createIcon('DiscountFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5Z","fillRule":"evenodd"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM5.5 7.5A1.5 1.5 0 0 1 8.5 7.5A1.5 1.5 0 0 1 5.5 7.5ZM6.65 10.65L10.65 6.65A.5 .5 0 0 1 11.35 7.35L7.35 11.35A.5 .5 0 0 1 6.65 10.65ZM7 8A.5 .5 0 0 1 7 7A.5 .5 0 0 1 7 8ZM11 9A1.5 1.5 0 0 0 11 12A1.5 1.5 0 0 0 11 9ZM11 10A.5 .5 0 0 0 11 11A.5 .5 0 0 0 11 10Z","fillRule":"evenodd"}]);
