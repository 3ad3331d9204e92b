// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid speech bubble with two text lines cut out. The upper line winds the same way as the
 * bubble, so it needs even-odd filling.
 */
export const SpeechBubbleFill18Icon = createIcon('SpeechBubbleFill18Icon', 18, 18, 'M2 4A1.5 1.5 0 0 1 3.5 2.5H14.5A1.5 1.5 0 0 1 16 4V11A1.5 1.5 0 0 1 14.5 12.5H13.5L9.85 16.15A.5 .5 0 0 1 9 15.79V12.5H3.5A1.5 1.5 0 0 1 2 11V4ZM4.5 6A.5 .5 0 0 1 5 5.5H13A.5 .5 0 0 1 13 6.5H5A.5 .5 0 0 1 4.5 6ZM5 8.5A.5 .5 0 0 0 5 9.5H9.5A.5 .5 0 0 0 9.5 8.5H5Z');
