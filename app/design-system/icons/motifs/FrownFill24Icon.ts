// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a frowning face over a pale green disc listed first, to lie underneath. The disc's radius
 * of 8.5 ends midway under the 8 to 9 ring, so no gap shows between colour and outline.
 */
export const FrownFill24Icon = createIcon('FrownFill24Icon', 24, 24, [{"type":"path","d":"M3.5 12A8.5 8.5 0 0 1 20.5 12A8.5 8.5 0 0 1 3.5 12Z","fill":"#B2DFD7"},{"type":"path","d":"M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM10.49 9.61A2.5 2.5 0 0 1 7.36 11.48A.5 .5 0 0 1 7.64 10.52A1.5 1.5 0 0 0 9.51 9.39A.5 .5 0 0 1 10.49 9.61ZM13.51 9.61A2.5 2.5 0 0 0 16.64 11.48A.5 .5 0 0 0 16.36 10.52A1.5 1.5 0 0 1 14.49 9.39A.5 .5 0 0 0 13.51 9.61ZM8.4 15.3L8.1 15.7A.5 .5 0 0 0 8.9 16.3L9.2 15.9A3.5 3.5 0 0 1 14.8 15.9L15.1 16.3A.5 .5 0 0 0 15.9 15.7L15.6 15.3A4.5 4.5 0 0 0 8.4 15.3Z","fillRule":"evenodd"}]);
