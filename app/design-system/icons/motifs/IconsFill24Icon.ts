// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two four-pointed sparkles, the small one centred at (17.1, 6.68) and the large one at
 * (9.1, 14.28), each slightly wider than tall.
 */
export const IconsFill24Icon = createIcon('IconsFill24Icon', 24, 24, 'M21.5 6.68C18.68 5.93 17.89 5.18 17.1 2.5C16.31 5.18 15.52 5.93 12.7 6.68C15.52 7.43 16.31 8.18 17.1 10.86C17.89 8.18 18.68 7.43 21.5 6.68ZM16.7 14.28C11.84 12.98 10.47 11.68 9.1 7.06C7.73 11.68 6.36 12.98 1.5 14.28C6.36 15.58 7.73 16.88 9.1 21.5C10.47 16.88 11.84 15.58 16.7 14.28Z');
