// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three list rows, each a bullet of radius 2 beside a 4-unit bar, centred at y 6, 12 and 18.
 */
export const ListFill24Icon = createIcon('ListFill24Icon', 24, 24, 'M4 4A2 2 0 0 0 4 8A2 2 0 0 0 4 4ZM10 4A2 2 0 0 0 10 8H20A2 2 0 0 0 20 4H10ZM2 12A2 2 0 0 1 6 12A2 2 0 0 1 2 12ZM10 10A2 2 0 0 0 10 14H20A2 2 0 0 0 20 10H10ZM2 18A2 2 0 0 1 6 18A2 2 0 0 1 2 18ZM10 16A2 2 0 0 0 10 20H20A2 2 0 0 0 20 16H10Z');
