// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the LinkedIn mark as a rounded square, x and y 3.5 to 20.5, followed by subpaths for the
 * dot of the "i", the "n" and the "i" stem.
 */
export const Linkedin24Icon = createIcon('Linkedin24Icon', 24, 24, 'M6 3.5A2.5 2.5 0 0 0 3.5 6V18A2.5 2.5 0 0 0 6 20.5H18A2.5 2.5 0 0 0 20.5 18V6A2.5 2.5 0 0 0 18 3.5H6ZM7.53 6.33A1.33 1.33 0 0 0 7.53 9A1.33 1.33 0 0 0 7.53 6.33ZM10.4 9.87H12.6V10.93C13.07 10.13 14 9.67 15 9.67C16.93 9.67 17.73 10.93 17.73 13.07V17.33H15.47V13.47C15.47 12.27 15.13 11.6 14.2 11.6C13.2 11.6 12.67 12.27 12.67 13.47V17.33H10.4V9.87ZM8.67 17.33V9.87H6.4V17.33H8.67Z');
