// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Text lines are cut at y 8, 12 and 16. The outer two share the bubble's winding, so nonzero
 * filling would close them and leave just the middle one.
 */
export const SpeechBubbleFill30Icon = createIcon('SpeechBubbleFill30Icon', 30, 30, 'M3.44 4.44A1.5 1.5 0 0 0 3 5.5V19.5A1.5 1.5 0 0 0 4.5 21H15V26.79A.5 .5 0 0 0 15.85 27.15L22 21H25.5A1.5 1.5 0 0 0 27 19.5V5.5A1.5 1.5 0 0 0 25.5 4H4.5A1.5 1.5 0 0 0 3.44 4.44ZM7.5 8A.5 .5 0 0 0 7.5 9H22.5A.5 .5 0 0 0 22.5 8H7.5ZM7 12.5A.5 .5 0 0 1 7.5 12H22.5A.5 .5 0 0 1 22.5 13H7.5A.5 .5 0 0 1 7 12.5ZM7.5 16A.5 .5 0 0 0 7.5 17H15.5A.5 .5 0 0 0 15.5 16H7.5Z');
