// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ParkingOutline18Icon = createIcon('ParkingOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM7 12.5V5H9.5A2.5 2.5 0 0 1 9.5 10H8V12.5A.5 .5 0 0 1 7 12.5ZM9.5 9H8V6H9.5A1.5 1.5 0 0 1 9.5 9Z');
