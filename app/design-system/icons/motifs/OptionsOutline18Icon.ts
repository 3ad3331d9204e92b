// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Three rings centred at x=3, 9 and 15; the first two share their holes' winding, so they need
 * even-odd filling.
 */
export const OptionsOutline18Icon = createIcon('OptionsOutline18Icon', 18, 18, 'M3 7A2 2 0 0 0 3 11A2 2 0 0 0 3 7ZM9 7A2 2 0 0 0 9 11A2 2 0 0 0 9 7ZM13 9A2 2 0 0 1 17 9A2 2 0 0 1 13 9ZM2 9A1 1 0 0 0 4 9A1 1 0 0 0 2 9ZM8 9A1 1 0 0 0 10 9A1 1 0 0 0 8 9ZM15 8A1 1 0 0 0 15 10A1 1 0 0 0 15 8Z');
