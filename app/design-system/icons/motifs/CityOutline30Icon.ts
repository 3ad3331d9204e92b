// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three hollow buildings in the last path and six solid window bars inside their openings.
 * The tower and right-hand openings wind like the outer outline, so evenodd is what keeps them
 * from filling solid and swallowing the windows.
 */
export const CityOutline30Icon = createIcon('CityOutline30Icon', 30, 30, [{"type":"path","d":"M20 16H21V19H20Z"},{"type":"path","d":"M23 16H24V19H23Z"},{"type":"path","d":"M20 21H21V24H20Z"},{"type":"path","d":"M23 21H24V24H23Z"},{"type":"path","d":"M6 23H7V25H6Z"},{"type":"path","d":"M9 23H10V25H9Z"},{"type":"path","d":"M8 2A1 1 0 0 0 7 3V20H4A1 1 0 0 0 3 21V27A1 1 0 0 0 4 28H26A1 1 0 0 0 27 27V14A1 1 0 0 0 26 13H20V3A1 1 0 0 0 19 2H8ZM16 27H26V14H14V20H15A1 1 0 0 1 16 21V27ZM8 20H10V4H11V20H13V4H14V13H19V3H8V20ZM4 27V21H15V27H4Z","fillRule":"evenodd"}]);
