// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a card in a ring; the stripe is what remains between two openings, from y 7.74 to 8.99.
 */
export const CardOutline18Icon = createIcon('CardOutline18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5ZM5.8 6A1 1 0 0 0 4.8 7V11A1 1 0 0 0 5.8 12H12.2A1 1 0 0 0 13.2 11V7A1 1 0 0 0 12.2 6H5.8ZM12.2 7.74V7H5.8V7.74H12.2ZM5.8 8.99V11H12.2V8.99H5.8Z');
