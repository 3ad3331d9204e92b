// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Phone drawn as separate screen and chin solids. The one-unit gap from y=23.5 to 24.5 divides
 * them, so both edges must move together.
 */
export const MobileFill30Icon = createIcon('MobileFill30Icon', 30, 30, 'M10.25 3A1.75 1.75 0 0 0 8.5 4.75V23.5H21.5V4.75A1.75 1.75 0 0 0 19.75 3H10.25ZM13 5.5A.5 .5 0 0 1 13.5 5H16.5A.5 .5 0 0 1 16.5 6H13.5A.5 .5 0 0 1 13 5.5ZM18.5 5A.5 .5 0 0 0 18.5 6A.5 .5 0 0 0 18.5 5ZM21.5 24.5H8.5V25.25A1.75 1.75 0 0 0 10.25 27H19.75A1.75 1.75 0 0 0 21.5 25.25V24.5Z');
