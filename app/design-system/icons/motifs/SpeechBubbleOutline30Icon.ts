// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleOutline30Icon = createIcon('SpeechBubbleOutline30Icon', 30, 30, 'M6 4A3 3 0 0 0 3 7V18A3 3 0 0 0 6 21H8.36A.4 .4 0 0 1 8.76 21.4V25.67A.4 .4 0 0 0 9.41 25.98L15.37 21.09A.4 .4 0 0 1 15.62 21H24A3 3 0 0 0 27 18V7A3 3 0 0 0 24 4H6ZM4 7V18A2 2 0 0 0 6 20H8.36A1.4 1.4 0 0 1 9.76 21.4V24.4L14.73 20.32A1.4 1.4 0 0 1 15.62 20H24A2 2 0 0 0 26 18V7A2 2 0 0 0 24 5H6A2 2 0 0 0 4 7ZM8.76 9.62H21.24A.5 .5 0 0 1 21.24 10.62H8.76A.5 .5 0 0 1 8.76 9.62ZM16.92 14.38H8.76A.5 .5 0 0 0 8.76 15.38H16.92A.5 .5 0 0 0 16.92 14.38Z');
