// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Hollow magnifier centred on 10.5, 10.5: radii 7.5 and 6.5 make the rim, a quarter arc inside is
 * the highlight, and the last subpath slits the handle.
 */
export const SearchOutline24Icon = createIcon('SearchOutline24Icon', 24, 24, 'M10.5 3A7.5 7.5 0 0 0 10.5 18A7.5 7.5 0 0 0 14.85 16.61L18.87 20.63A1.25 1.25 0 0 0 20.63 18.87L16.61 14.85A7.5 7.5 0 0 0 10.5 3ZM10.5 4A6.5 6.5 0 0 0 10.5 17A6.5 6.5 0 0 0 10.5 4ZM10.5 5A5.5 5.5 0 0 1 16 10.5A.5 .5 0 0 1 15 10.5A4.5 4.5 0 0 0 10.5 6A.5 .5 0 0 1 10.5 5ZM19.91 19.59L16.6 16.28A.22 .22 0 0 0 16.28 16.6L19.59 19.91A.22 .22 0 0 0 19.91 19.59Z');
