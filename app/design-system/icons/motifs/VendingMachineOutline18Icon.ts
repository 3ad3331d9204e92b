// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Even-odd alternates inward: case filled, its inside open, display border filled, display open.
 * The four button bars and the slot at y 13.5 lie in the case opening, so they are solid at the
 * same level as the border.
 */
export const VendingMachineOutline18Icon = createIcon('VendingMachineOutline18Icon', 18, 18, 'M3 1.5A.5 .5 0 0 1 3.5 1H14.63A.5 .5 0 0 1 15.13 1.5V16.5A.5 .5 0 0 1 14.63 17H3.5A.5 .5 0 0 1 3 16.5V1.5ZM4 2V16H14.13V2H4ZM5.5 3A.5 .5 0 0 0 5 3.5V11.5A.5 .5 0 0 0 5.5 12H9A.5 .5 0 0 0 9.5 11.5V3.5A.5 .5 0 0 0 9 3H5.5ZM10.5 3.5A.5 .5 0 0 1 11 3H12.5A.5 .5 0 0 1 12.5 4H11A.5 .5 0 0 1 10.5 3.5ZM6 11V4H8.5V11H6ZM11 5A.5 .5 0 0 0 11 6H12.5A.5 .5 0 0 0 12.5 5H11ZM10.5 7.5A.5 .5 0 0 1 11 7H12.5A.5 .5 0 0 1 12.5 8H11A.5 .5 0 0 1 10.5 7.5ZM11 9A.5 .5 0 0 0 11 10H12.5A.5 .5 0 0 0 12.5 9H11ZM5 14A.5 .5 0 0 1 5.5 13.5H12.5A.5 .5 0 0 1 12.5 14.5H5.5A.5 .5 0 0 1 5 14Z');
