// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleOutline18Icon = createIcon('SpeechBubbleOutline18Icon', 18, 18, 'M2.09 2.59A2 2 0 0 0 1.5 4V10.5A2 2 0 0 0 3.5 12.5H4.7A.4 .4 0 0 1 5.1 12.9V15.1A.4 .4 0 0 0 5.75 15.41L9.19 12.59A.4 .4 0 0 1 9.44 12.5H14.5A2 2 0 0 0 16.5 10.5V4A2 2 0 0 0 14.5 2H3.5A2 2 0 0 0 2.09 2.59ZM2.5 4V10.5A1 1 0 0 0 3.5 11.5H4.7A1.4 1.4 0 0 1 6.1 12.9V13.83L8.55 11.82A1.4 1.4 0 0 1 9.44 11.5H14.5A1 1 0 0 0 15.5 10.5V4A1 1 0 0 0 14.5 3H3.5A1 1 0 0 0 2.5 4ZM5.1 5.28H12.9A.5 .5 0 0 1 12.9 6.28H5.1A.5 .5 0 0 1 5.1 5.28ZM10.2 8.22H5.1A.5 .5 0 0 0 5.1 9.22H10.2A.5 .5 0 0 0 10.2 8.22Z');
