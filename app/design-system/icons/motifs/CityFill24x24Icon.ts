// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a tower with two slots behind two blocks. One-unit gaps separate the shapes: the tower
 * stops at y 14, the left block starts at 15.
 */
export const CityFill24x24Icon = createIcon('CityFill24x24Icon', 24, 24, [{"type":"path","d":"M5.5 2H14.5A.5 .5 0 0 1 15 2.5V10H12V4H11V14H9V4H8V14H5V2.5A.5 .5 0 0 1 5.5 2Z"},{"type":"path","d":"M2 15.5A.5 .5 0 0 1 2.5 15H11V22H2.5A.5 .5 0 0 1 2 21.5Z"},{"type":"path","d":"M12 11H21.5A.5 .5 0 0 1 22 11.5V21.5A.5 .5 0 0 1 21.5 22H12Z"}]);
