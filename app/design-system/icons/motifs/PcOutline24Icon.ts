// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Both openings sit one unit inside the frame, so their corner radius is 1.5 - 1 = .5. The line
 * under the screen spans y 15 to 16.
 */
export const PcOutline24Icon = createIcon('PcOutline24Icon', 24, 24, 'M2 5.5A1.5 1.5 0 0 1 3.5 4H20.5A1.5 1.5 0 0 1 22 5.5V16.5A1.5 1.5 0 0 1 20.5 18H14.14L14.8 20H16A.5 .5 0 0 1 16 21H8A.5 .5 0 0 1 8 20H9.2L9.86 18H3.5A1.5 1.5 0 0 1 2 16.5V5.5ZM10.2 20H13.8L13.14 18H10.86L10.2 20ZM21 15H3V5.5A.5 .5 0 0 1 3.5 5H20.5A.5 .5 0 0 1 21 5.5V15ZM3 16V16.5A.5 .5 0 0 0 3.5 17H20.5A.5 .5 0 0 0 21 16.5V16H3Z');
