// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleOutline30Icon = createIcon('SpeechBubbleOutline30Icon', 30, 30, 'M3 5.5A1.5 1.5 0 0 1 4.5 4H25.5A1.5 1.5 0 0 1 27 5.5V19.5A1.5 1.5 0 0 1 25.5 21H22L15.85 27.15A.5 .5 0 0 1 15 26.79V21H4.5A1.5 1.5 0 0 1 3 19.5V5.5ZM4 19.5V5.5A.5 .5 0 0 1 4.5 5H25.5A.5 .5 0 0 1 26 5.5V19.5A.5 .5 0 0 1 25.5 20H21.59L16 25.59V20H4.5A.5 .5 0 0 1 4 19.5ZM7.5 8A.5 .5 0 0 0 7.5 9H22.5A.5 .5 0 0 0 22.5 8H7.5ZM7 12.5A.5 .5 0 0 1 7.5 12H22.5A.5 .5 0 0 1 22.5 13H7.5A.5 .5 0 0 1 7 12.5ZM7.5 16A.5 .5 0 0 0 7.5 17H15.5A.5 .5 0 0 0 15.5 16H7.5Z');
