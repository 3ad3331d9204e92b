// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Defines a 30-unit list icon from three rows spaced 7.5 apart, each pairing a 5-unit dot with a
 * round-ended bar from x=10 to 27.5.
 */
export const ListFill30Icon = createIcon('ListFill30Icon', 30, 30, 'M5 5A2.5 2.5 0 0 0 5 10A2.5 2.5 0 0 0 5 5ZM12.5 5A2.5 2.5 0 0 0 12.5 10H25A2.5 2.5 0 0 0 25 5H12.5ZM2.5 15A2.5 2.5 0 0 1 7.5 15A2.5 2.5 0 0 1 2.5 15ZM12.5 12.5A2.5 2.5 0 0 0 12.5 17.5H25A2.5 2.5 0 0 0 25 12.5H12.5ZM2.5 22.5A2.5 2.5 0 0 1 7.5 22.5A2.5 2.5 0 0 1 2.5 22.5ZM12.5 20A2.5 2.5 0 0 0 12.5 25H25A2.5 2.5 0 0 0 25 20H12.5Z');
