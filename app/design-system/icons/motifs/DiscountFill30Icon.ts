// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 30-unit disc with a percent sign cut out. Nesting depth decides the paint under
 * even-odd: the disc is filled, the radius 2.5 circle is open, the radius 1.5 circle is filled
 * again.
 */
export const DiscountFill30Icon = createIcon('DiscountFill30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4Z","fillRule":"evenodd"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9 12.5A2.5 2.5 0 0 1 14 12.5A2.5 2.5 0 0 1 9 12.5ZM18.65 10.65L10.65 18.65A.5 .5 0 0 0 11.35 19.35L19.35 11.35A.5 .5 0 0 0 18.65 10.65ZM10 12.5A1.5 1.5 0 0 1 13 12.5A1.5 1.5 0 0 1 10 12.5ZM18.5 15A2.5 2.5 0 0 0 18.5 20A2.5 2.5 0 0 0 18.5 15ZM18.5 16A1.5 1.5 0 0 0 18.5 19A1.5 1.5 0 0 0 18.5 16Z","fillRule":"evenodd"}]);
