// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SpeechBubbleFill30Icon = createIcon('SpeechBubbleFill30Icon', 30, 30, 'M3 7A3 3 0 0 1 6 4H24A3 3 0 0 1 27 7V18A3 3 0 0 1 24 21H15.62A.4 .4 0 0 0 15.37 21.09L9.41 25.98A.4 .4 0 0 1 8.76 25.67V21.4A.4 .4 0 0 0 8.36 21H6A3 3 0 0 1 3 18V7ZM8.76 9.62H21.24A.5 .5 0 0 1 21.24 10.62H8.76A.5 .5 0 0 1 8.76 9.62ZM16.92 14.38H8.76A.5 .5 0 0 0 8.76 15.38H16.92A.5 .5 0 0 0 16.92 14.38Z');
