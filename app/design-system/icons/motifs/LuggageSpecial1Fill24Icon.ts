// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the strapped suitcase on a 24 grid. Wheel arcs are part of the outer contour, centred at
 * y=18.5 with radius 1.5, so they end at y=20, two units below the case.
 */
export const LuggageSpecial1Fill24Icon = createIcon('LuggageSpecial1Fill24Icon', 24, 24, 'M9 4.5A1.5 1.5 0 0 1 10.5 3H13.5A1.5 1.5 0 0 1 15 4.5V6H19.5A1.5 1.5 0 0 1 21 7.5V16.5A1.5 1.5 0 0 1 19.5 18H18.91A1.5 1.5 0 0 1 17.5 20A1.5 1.5 0 0 1 16.09 18H7.91A1.5 1.5 0 0 1 6.5 20A1.5 1.5 0 0 1 5.09 18H4.5A1.5 1.5 0 0 1 3 16.5V7.5A1.5 1.5 0 0 1 4.5 6H9V4.5ZM10 6H14V4.5A.5 .5 0 0 0 13.5 4H10.5A.5 .5 0 0 0 10 4.5V6ZM9 7H8V17H9V7ZM15 7H16V17H15V7ZM6.5 18A.5 .5 0 0 0 6.5 19A.5 .5 0 0 0 6.5 18ZM17 18.5A.5 .5 0 0 1 18 18.5A.5 .5 0 0 1 17 18.5Z');
