// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleFill24Icon = createIcon('SpeechBubbleFill24Icon', 24, 24, 'M2.5 6A2.5 2.5 0 0 1 5 3.5H19A2.5 2.5 0 0 1 21.5 6V14.5A2.5 2.5 0 0 1 19 17H12.52A.4 .4 0 0 0 12.27 17.09L7.71 20.83A.4 .4 0 0 1 7.06 20.52V17.4A.4 .4 0 0 0 6.66 17H5A2.5 2.5 0 0 1 2.5 14.5V6ZM7.06 7.86H16.94A.5 .5 0 0 1 16.94 8.86H7.06A.5 .5 0 0 1 7.06 7.86ZM13.52 11.64H7.06A.5 .5 0 0 0 7.06 12.64H13.52A.5 .5 0 0 0 13.52 11.64Z');
