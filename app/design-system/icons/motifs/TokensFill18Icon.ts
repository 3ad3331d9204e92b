// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The ring and the small solid disc at 14 14 share one outline; the inner contour bends round that
 * disc to keep it whole.
 */
export const TokensFill18Icon = createIcon('TokensFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 13.16 15.24A1.5 1.5 0 0 0 15.24 13.16A7.5 7.5 0 0 0 9 1.5ZM14 12.5A1.5 1.5 0 0 1 14.44 12.56A6.5 6.5 0 0 0 9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 12.56 14.44A1.5 1.5 0 0 1 14 12.5ZM9 6A3 3 0 0 0 9 12A3 3 0 0 0 9 6Z');
