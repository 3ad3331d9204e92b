// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationOutline24Icon = createIcon('DestinationOutline24Icon', 24, 24, 'M12 2A8 8 0 0 0 6.36 15.68L11.21 21.91A1 1 0 0 0 12.79 21.91L17.64 15.68A8 8 0 0 0 12 2ZM9.42 3.49A7 7 0 0 1 16.93 14.97L16.89 15.01L12 21.29L7.11 15.01L7.07 14.97A7 7 0 0 1 9.42 3.49ZM7.5 10A4.5 4.5 0 0 1 16.5 10A4.5 4.5 0 0 1 7.5 10ZM8.5 10A3.5 3.5 0 0 1 15.5 10A3.5 3.5 0 0 1 8.5 10Z');
