// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the LinkedIn mark as a rounded square followed by three subpaths: the dot of the "i"
 * (radius 1), the "n", and last the stem of the "i".
 */
export const Linkedin18Icon = createIcon('Linkedin18Icon', 18, 18, 'M3.36 3.36A2.5 2.5 0 0 0 2.63 5.13V12.88A2.5 2.5 0 0 0 5.13 15.38H12.88A2.5 2.5 0 0 0 15.38 12.88V5.13A2.5 2.5 0 0 0 12.88 2.63H5.13A2.5 2.5 0 0 0 3.36 3.36ZM5.65 4.75A1 1 0 0 0 5.65 6.75A1 1 0 0 0 5.65 4.75ZM7.8 7.4H9.45V8.2C9.8 7.6 10.5 7.25 11.25 7.25C12.7 7.25 13.3 8.2 13.3 9.8V13H11.6V10.1C11.6 9.2 11.35 8.7 10.65 8.7C9.9 8.7 9.5 9.2 9.5 10.1V13H7.8V7.4ZM6.5 13V7.4H4.8V13H6.5Z');
