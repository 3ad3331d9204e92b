// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a rounded square with a notched f; the stem's two sides, x 15.63 and 18.93, must both meet
 * the bottom edge at y 25.52.
 */
export const Facebook30Icon = createIcon('Facebook30Icon', 30, 30, 'M5.45 4.27A1.17 1.17 0 0 0 4.28 5.43V24.35A1.17 1.17 0 0 0 5.45 25.52H15.63V17.28H12.85V14.07H15.63V11.67C15.63 9 17.33 7.47 19.92 7.47C21 7.47 21.83 7.53 22.23 7.6V10.47H20.5C19.33 10.47 18.93 11 18.93 12V14.07H22.12L21.7 17.28H18.93V25.52H24.37A1.17 1.17 0 0 0 25.53 24.35V5.43A1.17 1.17 0 0 0 24.37 4.27H5.45Z');
