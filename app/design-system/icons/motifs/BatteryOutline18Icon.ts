// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a battery whose charge block is itself a frame. Four nested shapes alternate filled and
 * empty under even-odd: shell, interior, block edge, block centre. The terminal has its own small
 * opening.
 */
export const BatteryOutline18Icon = createIcon('BatteryOutline18Icon', 18, 18, 'M2.25 4A1.25 1.25 0 0 0 1 5.25V12.75A1.25 1.25 0 0 0 2.25 14H14.25A1.25 1.25 0 0 0 15.5 12.75V11.5H16.5A.5 .5 0 0 0 17 11V7A.5 .5 0 0 0 16.5 6.5H15.5V5.25A1.25 1.25 0 0 0 14.25 4H2.25ZM2 5.25V12.75A.25 .25 0 0 0 2.25 13H14.25A.25 .25 0 0 0 14.5 12.75V5.25A.25 .25 0 0 0 14.25 5H2.25A.25 .25 0 0 0 2 5.25ZM3 6.5A.5 .5 0 0 1 3.5 6H10.5A.5 .5 0 0 1 11 6.5V11.5A.5 .5 0 0 1 10.5 12H3.5A.5 .5 0 0 1 3 11.5V6.5ZM4 7V11H10V7H4ZM16 10.5H15.5V7.5H16V10.5Z');
