// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bubble with three cut-out text lines, 3 units apart and the last one shorter. The first and
 * third wind like the bubble and show only under even-odd filling.
 */
export const SpeechBubbleFill24Icon = createIcon('SpeechBubbleFill24Icon', 24, 24, 'M3.44 3.94A1.5 1.5 0 0 0 3 5V15A1.5 1.5 0 0 0 4.5 16.5H12V20.79A.5 .5 0 0 0 12.85 21.15L17.5 16.5H19.5A1.5 1.5 0 0 0 21 15V5A1.5 1.5 0 0 0 19.5 3.5H4.5A1.5 1.5 0 0 0 3.44 3.94ZM6.5 6.5A.5 .5 0 0 0 6.5 7.5H17.5A.5 .5 0 0 0 17.5 6.5H6.5ZM6 10A.5 .5 0 0 1 6.5 9.5H17.5A.5 .5 0 0 1 17.5 10.5H6.5A.5 .5 0 0 1 6 10ZM6.5 12.5A.5 .5 0 0 0 6.5 13.5H13.5A.5 .5 0 0 0 13.5 12.5H6.5Z');
