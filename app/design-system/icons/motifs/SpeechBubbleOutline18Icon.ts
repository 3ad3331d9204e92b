// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined bubble whose inner contour follows the tail too, down to y 14.59, which keeps the tail
 * hollow. The two text lines are solid shapes inside that hole.
 */
export const SpeechBubbleOutline18Icon = createIcon('SpeechBubbleOutline18Icon', 18, 18, 'M3.5 2.5A1.5 1.5 0 0 0 2 4V11A1.5 1.5 0 0 0 3.5 12.5H9V15.79A.5 .5 0 0 0 9.85 16.15L13.5 12.5H14.5A1.5 1.5 0 0 0 16 11V4A1.5 1.5 0 0 0 14.5 2.5H3.5ZM3 4V11A.5 .5 0 0 0 3.5 11.5H10V14.59L13.09 11.5H14.5A.5 .5 0 0 0 15 11V4A.5 .5 0 0 0 14.5 3.5H3.5A.5 .5 0 0 0 3 4ZM4.5 6A.5 .5 0 0 1 5 5.5H13A.5 .5 0 0 1 13 6.5H5A.5 .5 0 0 1 4.5 6ZM5 8.5A.5 .5 0 0 0 5 9.5H9.5A.5 .5 0 0 0 9.5 8.5H5Z');
