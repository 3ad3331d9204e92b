// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two seats facing each other across a table, mirrored about x 9; square holes from y 11 to 13
 * open up their legs.
 */
export const SofaFill18Icon = createIcon('SofaFill18Icon', 18, 18, 'M1 5A1 1 0 0 1 2 4H3A1 1 0 0 1 4 5V8H5A1 1 0 0 1 6 9V11H5V14H1V5ZM17 5A1 1 0 0 0 16 4H15A1 1 0 0 0 14 5V8H13A1 1 0 0 0 12 9V11H13V14H17V5ZM6 6.5A.5 .5 0 0 1 6.5 6H11.5A.5 .5 0 0 1 11.5 7H9.5V13.5A.5 .5 0 0 1 8.5 13.5V7H6.5A.5 .5 0 0 1 6 6.5ZM2 13V11H4V13H2ZM16 13V11H14V13H16Z');
