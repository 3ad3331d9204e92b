// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the house silhouette, chimney opening and door as three subpaths. The door stops at y 20,
 * leaving a 1-unit floor above 21.
 */
export const HomeFill24Icon = createIcon('HomeFill24Icon', 24, 24, 'M11.64 2.65A.5 .5 0 0 1 12.36 2.65L15.5 5.96V4.5A.5 .5 0 0 1 16 4H18.5A.5 .5 0 0 1 19 4.5V9.65L21.36 12.14A.51 .51 0 0 1 20.99 13H19V20A1 1 0 0 1 18 21H6A1 1 0 0 1 5 20V13H3.01A.51 .51 0 0 1 2.64 12.14L11.64 2.65ZM18 8.59L16.5 7.01V5H18V8.59ZM10.5 13.5A.5 .5 0 0 0 10 14V20H14V14A.5 .5 0 0 0 13.5 13.5H10.5Z');
