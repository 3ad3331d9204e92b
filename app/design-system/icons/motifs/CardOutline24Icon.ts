// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a card in a ring. Its frame and stripe are one unit thick, as the openings end at y 12.5
 * and resume at 13.5.
 */
export const CardOutline24Icon = createIcon('CardOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM8.5 8.5A1.5 1.5 0 0 0 7 10V14A1.5 1.5 0 0 0 8.5 15.5H15.5A1.5 1.5 0 0 0 17 14V10A1.5 1.5 0 0 0 15.5 8.5H8.5ZM8 10V12.5H16V10A.5 .5 0 0 0 15.5 9.5H8.5A.5 .5 0 0 0 8 10ZM8 14V13.5H16V14A.5 .5 0 0 1 15.5 14.5H8.5A.5 .5 0 0 1 8 14Z');
