// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 1-unit ring, between radii 12 and 11, around square-ended "kr" letters that use the same
 * subpaths as KronerFill30Icon.
 */
export const KronerOutline30Icon = createIcon('KronerOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM10.5 11.5H11.9V14.79L14.7 11.5H16.45L13.82 14.56L16.8 18.5H15.05L12.86 15.61L11.9 16.72V18.5H10.5V11.5ZM18.99 13.43H17.67V18.5H18.99V16.23H19Q19 15.35 19.37 15.01Q19.74 14.68 20.57 14.78L20.73 13.47Q19.7 13.35 18.99 13.7V13.43Z');
