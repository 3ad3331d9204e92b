// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Radius 12 less radius 11 leaves a one-unit ring; the tick, nested inside both circles, counts as
 * filled again under even-odd.
 */
export const SuccessOutline30Icon = createIcon('SuccessOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM9.35 14.65L13 18.29L20.65 10.65A.5 .5 0 0 1 21.35 11.35L13.35 19.35A.5 .5 0 0 1 12.65 19.35L8.65 15.35A.5 .5 0 0 1 9.35 14.65Z');
