// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed "i". Both circles (radii 12 and 11) run the same way, so the ring needs even-odd
 * filling.
 */
export const InformationOutline30Icon = createIcon('InformationOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM14.25 9.75A.75 .75 0 0 1 15.75 9.75A.75 .75 0 0 1 14.25 9.75ZM14.5 12.5A.5 .5 0 0 1 15.5 12.5V20A.5 .5 0 0 1 14.5 20V12.5Z');
