// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Backs the badge with a white disc that shows through the cut-out "i". Radius 11.5 against 12
 * keeps it hidden at the rim.
 */
export const InformationFill30Icon = createIcon('InformationFill30Icon', 30, 30, [{"type":"circle","cx":15,"cy":15,"r":11.5,"fill":"white"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM14.25 9.75A.75 .75 0 0 1 15.75 9.75A.75 .75 0 0 1 14.25 9.75ZM14.5 12.5A.5 .5 0 0 1 15.5 12.5V20A.5 .5 0 0 1 14.5 20V12.5Z","fillRule":"evenodd"}]);
