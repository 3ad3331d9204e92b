// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Four rounded squares, each 8 units wide with 1.5-unit corners, fill a two-by-two grid. They span
 * 3 to 11 and 13 to 21, leaving a 2-unit gutter centred on 12.
 */
export const GridFill24Icon = createIcon('GridFill24Icon', 24, 24, 'M3 4.5A1.5 1.5 0 0 1 4.5 3H9.5A1.5 1.5 0 0 1 11 4.5V9.5A1.5 1.5 0 0 1 9.5 11H4.5A1.5 1.5 0 0 1 3 9.5V4.5ZM21 4.5A1.5 1.5 0 0 0 19.5 3H14.5A1.5 1.5 0 0 0 13 4.5V9.5A1.5 1.5 0 0 0 14.5 11H19.5A1.5 1.5 0 0 0 21 9.5V4.5ZM3 19.5A1.5 1.5 0 0 0 4.5 21H9.5A1.5 1.5 0 0 0 11 19.5V14.5A1.5 1.5 0 0 0 9.5 13H4.5A1.5 1.5 0 0 0 3 14.5V19.5ZM21 19.5A1.5 1.5 0 0 1 19.5 21H14.5A1.5 1.5 0 0 1 13 19.5V14.5A1.5 1.5 0 0 1 14.5 13H19.5A1.5 1.5 0 0 1 21 14.5V19.5Z');
