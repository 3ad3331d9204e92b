// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill24Icon = createIcon('DestinationFill24Icon', 24, 24, 'M4 10A8 8 0 0 1 20 10A8 8 0 0 1 17.64 15.68L12.79 21.91A1 1 0 0 1 11.21 21.91L6.36 15.68A8 8 0 0 1 4 10ZM12 6A4 4 0 0 0 12 14A4 4 0 0 0 12 6Z');
