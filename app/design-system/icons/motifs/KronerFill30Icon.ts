// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a coin in two even-odd paths: a disc of radius 12 with the letters "kr" cut out, then a
 * 1-unit ring that retraces the rim down to radius 11.
 */
export const KronerFill30Icon = createIcon('KronerFill30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM10.5 11.5H11.9V14.79L14.7 11.5H16.45L13.82 14.56L16.8 18.5H15.05L12.86 15.61L11.9 16.72V18.5H10.5V11.5ZM18.99 13.43H17.67V18.5H18.99V16.23H19Q19 15.35 19.37 15.01Q19.74 14.68 20.57 14.78L20.73 13.47Q19.7 13.35 18.99 13.7V13.43Z","fillRule":"evenodd"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4Z","fillRule":"evenodd"}]);
