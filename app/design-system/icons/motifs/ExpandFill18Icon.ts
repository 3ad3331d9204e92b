// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two arrows pointing to opposite corners, the second being the first turned about (9, 9):
 * (11.03, 8.03) becomes (6.97, 9.97).
 */
export const ExpandFill18Icon = createIcon('ExpandFill18Icon', 18, 18, 'M11.03 8.03L14.75 4.31V7A.75 .75 0 0 0 16.25 7V2.5A.75 .75 0 0 0 15.5 1.75H11A.75 .75 0 0 0 11 3.25H13.69L9.97 6.97A.75 .75 0 0 0 11.03 8.03ZM6.97 9.97L3.25 13.69V11A.75 .75 0 0 0 1.75 11V15.5A.75 .75 0 0 0 2.5 16.25H7A.75 .75 0 0 0 7 14.75H4.31L8.03 11.03A.75 .75 0 0 0 6.97 9.97Z');
