// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Even-odd makes the mark and its dot holes in the disc, and the white circle behind colours them.
 * The dot ends at about y 12.5, 3.5 from the centre, well within the circle's radius of 5.
 */
export const QuestionFill18Icon = createIcon('QuestionFill18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":5,"fill":"white"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM7.2 6.11A2 2 0 0 0 7 7A.5 .5 0 0 0 8 7A1 1 0 0 1 9.98 6.81A1 1 0 0 1 9.7 7.71Q9.62 7.79 9.46 7.94Q9.18 8.2 9.07 8.33Q8.87 8.55 8.75 8.77Q8.61 9.02 8.55 9.32Q8.5 9.61 8.5 10A.5 .5 0 0 0 9.5 10Q9.5 9.48 9.63 9.24Q9.69 9.14 9.81 9Q9.9 8.9 10.15 8.66Q10.31 8.51 10.4 8.42A2 2 0 0 0 7.89 5.33A2 2 0 0 0 7.2 6.11ZM8.38 11.88A.62 .62 0 0 1 9.63 11.88A.62 .62 0 0 1 8.38 11.88Z","fillRule":"evenodd"}]);
