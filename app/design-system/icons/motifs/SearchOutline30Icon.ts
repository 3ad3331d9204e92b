// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Shares its rim and handle contour with SearchFill30Icon, but leaves the lens open around a
 * quarter-arc highlight and cuts a slit along the handle.
 */
export const SearchOutline30Icon = createIcon('SearchOutline30Icon', 30, 30, 'M13 3A10 10 0 0 0 13 23A10 10 0 0 0 19.13 20.9L24.87 26.63A1.25 1.25 0 0 0 26.63 24.87L20.9 19.13A10 10 0 0 0 13 3ZM13 4A9 9 0 0 0 13 22A9 9 0 0 0 13 4ZM13 5A8 8 0 0 1 21 13A.5 .5 0 0 1 20 13A7 7 0 0 0 13 6A.5 .5 0 0 1 13 5ZM25.91 25.59L20.87 20.55A.22 .22 0 0 0 20.55 20.87L25.59 25.91A.22 .22 0 0 0 25.91 25.59Z');
