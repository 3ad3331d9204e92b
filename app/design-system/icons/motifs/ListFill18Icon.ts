// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three list rows, each a bullet of radius 1.5 beside a round-ended bar 3 units thick,
 * centred at y 4.5, 9 and 13.5.
 */
export const ListFill18Icon = createIcon('ListFill18Icon', 18, 18, 'M2.5 3A1.5 1.5 0 0 0 2.5 6A1.5 1.5 0 0 0 2.5 3ZM7 3A1.5 1.5 0 0 0 7 6H15.5A1.5 1.5 0 0 0 15.5 3H7ZM1 9A1.5 1.5 0 0 1 4 9A1.5 1.5 0 0 1 1 9ZM7 7.5A1.5 1.5 0 0 0 7 10.5H15.5A1.5 1.5 0 0 0 15.5 7.5H7ZM1 13.5A1.5 1.5 0 0 1 4 13.5A1.5 1.5 0 0 1 1 13.5ZM7 12A1.5 1.5 0 0 0 7 15H15.5A1.5 1.5 0 0 0 15.5 12H7Z');
