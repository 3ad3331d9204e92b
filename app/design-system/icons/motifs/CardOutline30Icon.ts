// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a card in a ring; moving the openings' facing edges, y 12.98 and 14.23, changes the
 * thickness of the stripe.
 */
export const CardOutline30Icon = createIcon('CardOutline30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4ZM9.28 10.2A1 1 0 0 0 8.28 11.2V18.8A1 1 0 0 0 9.28 19.8H20.72A1 1 0 0 0 21.72 18.8V11.2A1 1 0 0 0 20.72 10.2H9.28ZM20.72 12.98V11.2H9.28V12.98H20.72ZM9.28 14.23V18.8H20.72V14.23H9.28Z');
