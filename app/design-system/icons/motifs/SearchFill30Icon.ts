// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A solid magnifier: a one-unit ring (radii 10 and 9), then a disc of radius 8 with a curved
 * highlight cut out.
 */
export const SearchFill30Icon = createIcon('SearchFill30Icon', 30, 30, 'M13 3A10 10 0 0 0 13 23A10 10 0 0 0 19.13 20.9L24.87 26.63A1.25 1.25 0 0 0 26.63 24.87L20.9 19.13A10 10 0 0 0 13 3ZM13 4A9 9 0 0 0 13 22A9 9 0 0 0 13 4ZM5 13A8 8 0 0 1 21 13A8 8 0 0 1 5 13ZM15.58 6.49A7 7 0 0 0 13 6A.5 .5 0 0 0 13 7A6 6 0 0 1 19 13A.5 .5 0 0 0 20 13A7 7 0 0 0 15.58 6.49Z');
