// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a slotted tower and two lower blocks as separate shapes, with one-unit gaps such as y 7 to
 * 8 keeping them apart.
 */
export const CityFill18Icon = createIcon('CityFill18Icon', 18, 18, [{"type":"path","d":"M4 1.5A.5 .5 0 0 1 4.5 1H11.5A.5 .5 0 0 1 12 1.5V7H8V10H7V3H6V10H4V1.5Z"},{"type":"path","d":"M9 8H16.5A.5 .5 0 0 1 17 8.5V16.5A.5 .5 0 0 1 16.5 17H9Z"},{"type":"path","d":"M1 11.5A.5 .5 0 0 1 1.5 11H8V17H1.5A.5 .5 0 0 1 1 16.5Z"}]);
