// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The handle belongs to the outer contour, so it joins the rim without a seam. Inside the 5.5
 * radius lens, the highlight is a quarter band between radii 4.5 and 3.5.
 */
export const SearchFill24Icon = createIcon('SearchFill24Icon', 24, 24, 'M10.5 3A7.5 7.5 0 0 0 10.5 18A7.5 7.5 0 0 0 14.85 16.61L18.87 20.63A1.25 1.25 0 0 0 20.63 18.87L16.61 14.85A7.5 7.5 0 0 0 10.5 3ZM10.5 4A6.5 6.5 0 0 0 10.5 17A6.5 6.5 0 0 0 10.5 4ZM5 10.5A5.5 5.5 0 0 1 16 10.5A5.5 5.5 0 0 1 5 10.5ZM12.16 6.32A4.5 4.5 0 0 0 10.5 6A.5 .5 0 0 0 10.5 7A3.5 3.5 0 0 1 14 10.5A.5 .5 0 0 0 15 10.5A4.5 4.5 0 0 0 12.16 6.32Z');
