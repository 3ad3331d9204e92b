// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bus facing right; neighbouring windows wind in opposite directions, so even-odd filling
 * is needed to cut out the whole row.
 */
export const BusFill24Icon = createIcon('BusFill24Icon', 24, 24, 'M1.5 7A1 1 0 0 1 2.5 6H20A2.5 2.5 0 0 1 22.5 8.5V17A1 1 0 0 1 21.5 18H19.44A2 2 0 0 1 15.56 18H8.44A2 2 0 0 1 4.56 18H2.5A1 1 0 0 1 1.5 17V7ZM2.5 9H6V13H2.5V9ZM10.5 9H7V13H10.5V9ZM11.5 9H15V13H11.5V9ZM18 9H21.5V14.5H19.5A1.5 1.5 0 0 1 18 13V9ZM5.5 17.5A1 1 0 0 1 7.5 17.5A1 1 0 0 1 5.5 17.5ZM17.5 16.5A1 1 0 0 0 17.5 18.5A1 1 0 0 0 17.5 16.5Z');
