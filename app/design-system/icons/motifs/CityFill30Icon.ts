// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a slotted tower and two windowed blocks. The window rectangles wind in mixed directions,
 * so without evenodd half of them would fill in; the tower has no inner subpaths and needs no
 * rule.
 */
export const CityFill30Icon = createIcon('CityFill30Icon', 30, 30, [{"type":"path","d":"M7.5 2H19.5A.5 .5 0 0 1 20 2.5V12H14V4H13V19H11V4H10V19H7V2.5A.5 .5 0 0 1 7.5 2Z"},{"type":"path","d":"M26.5 13H14V19H17V28H26.5A.5 .5 0 0 0 27 27.5V13.5A.5 .5 0 0 0 26.5 13ZM20 16H21V19H20V16ZM24 16H23V19H24V16ZM20 21H21V24H20V21ZM24 21H23V24H24V21Z","fillRule":"evenodd"},{"type":"path","d":"M3 20.5A.5 .5 0 0 1 3.5 20H16V28H3.5A.5 .5 0 0 1 3 27.5V20.5ZM6 23H7V25H6V23ZM10 23H9V25H10V23Z","fillRule":"evenodd"}]);
