// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ParkingFill18Icon = createIcon('ParkingFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM7 12.5V5H9.5A2.5 2.5 0 0 1 9.5 10H8V12.5A.5 .5 0 0 1 7 12.5ZM9.5 9H8V6H9.5A1.5 1.5 0 0 1 9.5 9Z');
