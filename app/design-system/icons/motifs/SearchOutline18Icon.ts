// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The lens is a ring between radii 6 and 5, both wound the same way, so its hole needs even-odd
 * filling; a slit hollows the handle.
 */
export const SearchOutline18Icon = createIcon('SearchOutline18Icon', 18, 18, 'M8 2A6 6 0 0 0 8 14A6 6 0 0 0 11.27 13.03L13.87 15.63A1.25 1.25 0 0 0 15.63 13.87L13.03 11.27A6 6 0 0 0 8 2ZM8 3A5 5 0 0 0 8 13A5 5 0 0 0 8 3ZM9.53 4.3A4 4 0 0 1 11.7 6.47A.5 .5 0 0 1 10.77 6.85A3 3 0 0 0 9.15 5.23A.5 .5 0 0 1 9.53 4.3ZM14.91 14.59L13.04 12.72A.22 .22 0 0 0 12.72 13.04L14.59 14.91A.22 .22 0 0 0 14.91 14.59Z');
