// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleFill18Icon = createIcon('SpeechBubbleFill18Icon', 18, 18, 'M1.5 4A2 2 0 0 1 3.5 2H14.5A2 2 0 0 1 16.5 4V10.5A2 2 0 0 1 14.5 12.5H9.44A.4 .4 0 0 0 9.19 12.59L5.75 15.41A.4 .4 0 0 1 5.1 15.1V12.9A.4 .4 0 0 0 4.7 12.5H3.5A2 2 0 0 1 1.5 10.5V4ZM5.1 5.28H12.9A.5 .5 0 0 1 12.9 6.28H5.1A.5 .5 0 0 1 5.1 5.28ZM10.2 8.22H5.1A.5 .5 0 0 0 5.1 9.22H10.2A.5 .5 0 0 0 10.2 8.22Z');
