// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Backs the badge with a white disc that shows through the cut-out "i". Radius 8.5 against 9 keeps
 * it hidden at the rim.
 */
export const InformationFill24Icon = createIcon('InformationFill24Icon', 24, 24, [{"type":"circle","cx":12,"cy":12,"r":8.5,"fill":"white"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM11.25 7.75A.75 .75 0 0 1 12.75 7.75A.75 .75 0 0 1 11.25 7.75ZM11.5 10.5A.5 .5 0 0 1 12.5 10.5V16A.5 .5 0 0 1 11.5 16V10.5Z","fillRule":"evenodd"}]);
