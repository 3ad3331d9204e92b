// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ParkingFill30Icon = createIcon('ParkingFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM11.5 21.5V8.5H16A4 4 0 0 1 16 16.5H12.5V21.5A.5 .5 0 0 1 11.5 21.5ZM16 15.5H12.5V9.5H16A3 3 0 0 1 16 15.5Z');
