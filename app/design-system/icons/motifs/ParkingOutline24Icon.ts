// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ParkingOutline24Icon = createIcon('ParkingOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM9.5 16.5V7H12.5A3 3 0 0 1 12.5 13H10.5V16.5A.5 .5 0 0 1 9.5 16.5ZM12.5 12H10.5V8H12.5A2 2 0 0 1 12.5 12Z');
