// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bus facing right. Wheels are bulges in the body's lower edge; hubs of radius 0.75 share
 * their centres and leave a one-unit tyre.
 */
export const BusFill18Icon = createIcon('BusFill18Icon', 18, 18, 'M1 5A1 1 0 0 1 2 4H14.5A2.5 2.5 0 0 1 17 6.5V12.5A1 1 0 0 1 16 13.5H14.93A1.75 1.75 0 0 1 11.57 13.5H6.43A1.75 1.75 0 0 1 3.07 13.5H2A1 1 0 0 1 1 12.5V5ZM2 6.5H4.5V9.5H2V6.5ZM8 6.5H5.5V9.5H8V6.5ZM9 6.5H11.5V9.5H9V6.5ZM13.5 6.5H16V10.5H15A1.5 1.5 0 0 1 13.5 9V6.5ZM4 13A.75 .75 0 0 1 5.5 13A.75 .75 0 0 1 4 13ZM13.25 12.25A.75 .75 0 0 0 13.25 13.75A.75 .75 0 0 0 13.25 12.25Z');
