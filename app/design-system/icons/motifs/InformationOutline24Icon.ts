// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed "i". Both circles (radii 9 and 8) run the same way, so the ring needs even-odd
 * filling.
 */
export const InformationOutline24Icon = createIcon('InformationOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM11.25 7.75A.75 .75 0 0 1 12.75 7.75A.75 .75 0 0 1 11.25 7.75ZM11.5 10.5A.5 .5 0 0 1 12.5 10.5V16A.5 .5 0 0 1 11.5 16V10.5Z');
