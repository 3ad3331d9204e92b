// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Three windows leave one-unit posts at x 8 and x 15; the rail is a separate shape below the body.
 */
export const WagonFill24Icon = createIcon('WagonFill24Icon', 24, 24, 'M12.48 6L9.02 3.12A.5 .5 0 0 0 8.38 3.88L10.92 6H3A1 1 0 0 0 2 7V16A1 1 0 0 0 3 17H21A1 1 0 0 0 22 16V7A1 1 0 0 0 21 6H12.48ZM8 9H3V13H8V9ZM9 9H15V13H9V9ZM21 9H16V13H21V9ZM3.5 18A.5 .5 0 0 0 3.5 19H20.5A.5 .5 0 0 0 20.5 18H3.5Z');
