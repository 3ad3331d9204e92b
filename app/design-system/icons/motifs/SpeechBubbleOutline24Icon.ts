// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The inner contour sits one unit inside the bubble and dips into the tail at 13, 19.59. Three
 * text lines lie within it and come out solid, the reverse of the filled icon's cut-outs.
 */
export const SpeechBubbleOutline24Icon = createIcon('SpeechBubbleOutline24Icon', 24, 24, 'M3 5A1.5 1.5 0 0 1 4.5 3.5H19.5A1.5 1.5 0 0 1 21 5V15A1.5 1.5 0 0 1 19.5 16.5H17.5L12.85 21.15A.5 .5 0 0 1 12 20.79V16.5H4.5A1.5 1.5 0 0 1 3 15V5ZM4 15V5A.5 .5 0 0 1 4.5 4.5H19.5A.5 .5 0 0 1 20 5V15A.5 .5 0 0 1 19.5 15.5H17.09L13 19.59V15.5H4.5A.5 .5 0 0 1 4 15ZM6.5 6.5A.5 .5 0 0 0 6.5 7.5H17.5A.5 .5 0 0 0 17.5 6.5H6.5ZM6 10A.5 .5 0 0 1 6.5 9.5H17.5A.5 .5 0 0 1 17.5 10.5H6.5A.5 .5 0 0 1 6 10ZM6.5 12.5A.5 .5 0 0 0 6.5 13.5H13.5A.5 .5 0 0 0 13.5 12.5H6.5Z');
