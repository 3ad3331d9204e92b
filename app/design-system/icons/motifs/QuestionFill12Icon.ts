// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The white circle comes first so that it shows through the question mark cut out of the disc. Its
 * radius 3 covers the mark, whose dot reaches 2.5 below the centre.
 */
export const QuestionFill12Icon = createIcon('QuestionFill12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":3,"fill":"white"},{"type":"path","d":"M6 1A5 5 0 0 0 6 11A5 5 0 0 0 6 1ZM4.65 4.33A1.5 1.5 0 0 0 4.5 5A.5 .5 0 0 0 5.5 5A.5 .5 0 0 1 6.49 4.9A.5 .5 0 0 1 6.35 5.35Q6.24 5.46 6.07 5.62Q5.79 5.88 5.69 6.01A1 1 0 0 0 5.5 6.6A.5 .5 0 0 0 6.5 6.6Q6.54 6.55 6.75 6.35Q6.93 6.18 7.05 6.07A1.5 1.5 0 0 0 5.17 3.75A1.5 1.5 0 0 0 4.65 4.33ZM5.5 8A.5 .5 0 0 1 6.5 8A.5 .5 0 0 1 5.5 8Z","fillRule":"evenodd"}]);
