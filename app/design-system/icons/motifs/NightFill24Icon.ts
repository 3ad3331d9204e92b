// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Forms a crescent from an outer radius of 9 and an inner arc of 8.6; the small plus and
 * four-pointed star sit in its hollow.
 */
export const NightFill24Icon = createIcon('NightFill24Icon', 24, 24, 'M3.32 15.25A9 9 0 0 0 20.5 11.5A9 9 0 0 0 15.25 3.32A8.6 8.6 0 0 1 3.32 15.25ZM4.9 3.4A.5 .5 0 0 0 4.4 3.9V4.4H3.9A.5 .5 0 0 0 3.9 5.4H4.4V5.9A.5 .5 0 0 0 5.4 5.9V5.4H5.9A.5 .5 0 0 0 5.9 4.4H5.4V3.9A.5 .5 0 0 0 4.9 3.4ZM13.5 10A4.12 4.12 0 0 1 10.5 7A4.12 4.12 0 0 1 7.5 10A4.12 4.12 0 0 1 10.5 13A4.12 4.12 0 0 1 13.5 10Z');
