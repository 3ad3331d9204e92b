// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a plus in a one-unit ring, radius 9 minus 8 around 12,12; nonzero filling would give a
 * solid disc.
 */
export const AddOutline24Icon = createIcon('AddOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM12 7.5A.5 .5 0 0 1 12.5 8V11.5H16A.5 .5 0 0 1 16 12.5H12.5V16A.5 .5 0 0 1 11.5 16V12.5H8A.5 .5 0 0 1 8 11.5H11.5V8A.5 .5 0 0 1 12 7.5Z');
