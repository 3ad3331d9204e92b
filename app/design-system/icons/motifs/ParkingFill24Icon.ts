// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ParkingFill24Icon = createIcon('ParkingFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM9.5 16.5V7H12.5A3 3 0 0 1 12.5 13H10.5V16.5A.5 .5 0 0 1 9.5 16.5ZM12.5 12H10.5V8H12.5A2 2 0 0 1 12.5 12Z');
