// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body's solid parts are only lines, left between the roof strip, three windows and lower
 * panel, at y 8 and 13.
 */
export const WagonOutline24Icon = createIcon('WagonOutline24Icon', 24, 24, 'M12.48 6L9.02 3.12A.5 .5 0 0 0 8.38 3.88L10.92 6H3A1 1 0 0 0 2 7V16A1 1 0 0 0 3 17H21A1 1 0 0 0 22 16V7A1 1 0 0 0 21 6H12.48ZM3 8V7H21V8H3ZM3 9V13H8V9H3ZM15 9H9V13H15V9ZM21 13V9H16V13H21ZM3 14V16H21V14H3ZM3.5 18A.5 .5 0 0 0 3.5 19H20.5A.5 .5 0 0 0 20.5 18H3.5Z');
