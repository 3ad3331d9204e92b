// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Same seats and table as SofaFill18Icon, plus an L-shaped hole in each seat that reduces the back
 * and cushion to one-unit lines.
 */
export const SofaOutline18Icon = createIcon('SofaOutline18Icon', 18, 18, 'M2 4A1 1 0 0 0 1 5V14H5V11H6V9A1 1 0 0 0 5 8H4V5A1 1 0 0 0 3 4H2ZM16 4A1 1 0 0 1 17 5V14H13V11H12V9A1 1 0 0 1 13 8H14V5A1 1 0 0 1 15 4H16ZM2 5V10H5V9H3V5H2ZM16 5V10H13V9H15V5H16ZM6 6.5A.5 .5 0 0 1 6.5 6H11.5A.5 .5 0 0 1 11.5 7H9.5V13.5A.5 .5 0 0 1 8.5 13.5V7H6.5A.5 .5 0 0 1 6 6.5ZM2 13V11H4V13H2ZM16 13V11H14V13H16Z');
