// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Screen and lower strip are separate subpaths one unit apart, y 19 to y 20, so moving either edge
 * alone changes the dividing line.
 */
export const PcFill30Icon = createIcon('PcFill30Icon', 30, 30, 'M4.75 5A1.75 1.75 0 0 0 3 6.75V19H27V6.75A1.75 1.75 0 0 0 25.25 5H4.75ZM27 20H3V20.25A1.75 1.75 0 0 0 4.75 22H12.89L12.14 25H10.5A.5 .5 0 0 0 10.5 26H19.5A.5 .5 0 0 0 19.5 25H17.86L17.11 22H25.25A1.75 1.75 0 0 0 27 20.25V20ZM16.86 25L16.11 22H13.89L13.14 25H16.86Z');
