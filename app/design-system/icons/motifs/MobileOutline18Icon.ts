// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlines a phone by nesting subpaths: under even-odd filling the screen opens, and the speaker
 * slot inside it, enclosed by three contours, turns solid again.
 */
export const MobileOutline18Icon = createIcon('MobileOutline18Icon', 18, 18, 'M6.25 2A1.25 1.25 0 0 0 5 3.25V14.75A1.25 1.25 0 0 0 6.25 16H11.75A1.25 1.25 0 0 0 13 14.75V3.25A1.25 1.25 0 0 0 11.75 2H6.25ZM6 13H12V3.25A.25 .25 0 0 0 11.75 3H6.25A.25 .25 0 0 0 6 3.25V13ZM8 4A.5 .5 0 0 0 8 5H10A.5 .5 0 0 0 10 4H8ZM6 14.75V14H12V14.75A.25 .25 0 0 1 11.75 15H6.25A.25 .25 0 0 1 6 14.75Z');
