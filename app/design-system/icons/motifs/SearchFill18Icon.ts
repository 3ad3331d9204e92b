// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Circles of radius 6, 5 and 4 alternate into rim, gap and solid lens under even-odd. The last
 * subpath cuts a highlight into the lens.
 */
export const SearchFill18Icon = createIcon('SearchFill18Icon', 18, 18, 'M8 2A6 6 0 0 0 8 14A6 6 0 0 0 11.27 13.03L13.87 15.63A1.25 1.25 0 0 0 15.63 13.87L13.03 11.27A6 6 0 0 0 8 2ZM8 3A5 5 0 0 0 8 13A5 5 0 0 0 8 3ZM4 8A4 4 0 0 1 12 8A4 4 0 0 1 4 8ZM9.1 5.21A3 3 0 0 0 8 5A.5 .5 0 0 0 8 6A2 2 0 0 1 10 8A.5 .5 0 0 0 11 8A3 3 0 0 0 9.1 5.21Z');
