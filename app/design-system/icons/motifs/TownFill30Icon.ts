// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The front house and left block share the first path, with x 12 to 13 bare between them. The back
 * building's lower edge follows the house roof, so the two never touch.
 */
export const TownFill30Icon = createIcon('TownFill30Icon', 31, 30, [{"type":"path","d":"M20 15L27 19V27H13V19L20 15ZM3 18.75A.75 .75 0 0 1 3.75 18H12V27H3.75A.75 .75 0 0 1 3 26.25V18.75ZM19 20H16V23H19V20ZM21 20H24V23H21V20ZM9 21H6V24H9V21Z","fillRule":"evenodd"},{"type":"path","d":"M14.11 3.49A.5 .5 0 0 1 14.89 3.49L18.89 8.46A.5 .5 0 0 1 19 8.78V14.42L13 17.85V17H3.75A1.75 1.75 0 0 0 3.11 17.12A1.8 1.8 0 0 0 3 17.17V13.75A.75 .75 0 0 1 3.75 13H10V8.78A.5 .5 0 0 1 10.11 8.46L14.11 3.49ZM16 12V9H13V12H16Z","fillRule":"evenodd"}]);
