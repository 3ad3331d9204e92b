// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleOutline24Icon = createIcon('SpeechBubbleOutline24Icon', 24, 24, 'M3.23 4.23A2.5 2.5 0 0 0 2.5 6V14.5A2.5 2.5 0 0 0 5 17H6.66A.4 .4 0 0 1 7.06 17.4V20.52A.4 .4 0 0 0 7.71 20.83L12.27 17.09A.4 .4 0 0 1 12.52 17H19A2.5 2.5 0 0 0 21.5 14.5V6A2.5 2.5 0 0 0 19 3.5H5A2.5 2.5 0 0 0 3.23 4.23ZM3.5 6V14.5A1.5 1.5 0 0 0 5 16H6.66A1.4 1.4 0 0 1 8.06 17.4V19.25L11.63 16.32A1.4 1.4 0 0 1 12.52 16H19A1.5 1.5 0 0 0 20.5 14.5V6A1.5 1.5 0 0 0 19 4.5H5A1.5 1.5 0 0 0 3.5 6ZM7.06 7.86H16.94A.5 .5 0 0 1 16.94 8.86H7.06A.5 .5 0 0 1 7.06 7.86ZM13.52 11.64H7.06A.5 .5 0 0 0 7.06 12.64H13.52A.5 .5 0 0 0 13.52 11.64Z');
