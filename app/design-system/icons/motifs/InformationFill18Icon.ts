// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Backs the badge with a white disc for the cut-out "i". Its radius, 7 against 7.5, keeps white
 * inside the rim.
 */
export const InformationFill18Icon = createIcon('InformationFill18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":7,"fill":"white"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM8.38 5.63A.62 .62 0 0 1 9.63 5.63A.62 .62 0 0 1 8.38 5.63ZM8.5 8A.5 .5 0 0 1 9.5 8V12A.5 .5 0 0 1 8.5 12V8Z","fillRule":"evenodd"}]);
