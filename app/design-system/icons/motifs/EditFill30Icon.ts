// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid pencil in four pieces, adding a band below the cap; the shaft and tip meet along
 * matching stepped edges 1 unit apart.
 */
export const EditFill30Icon = createIcon('EditFill30Icon', 30, 30, 'M5.29 19H8A.5 .5 0 0 1 8.5 19.5V21.5H10.5A.5 .5 0 0 1 11 22V24.71L23.5 12.21L17.79 6.5L5.29 19ZM18.5 5.79L24.21 11.5L25 10.71L19.29 5L18.5 5.79ZM20 4.29L25.71 10L26.03 9.68A2.38 2.38 0 0 0 26.03 6.32L23.68 3.97A2.37 2.37 0 0 0 20.32 3.97L20 4.29ZM10 25.09V22.5H8A.5 .5 0 0 1 7.5 22V20H4.91L4.01 25.42A.5 .5 0 0 0 4.58 25.99L10 25.09Z');
