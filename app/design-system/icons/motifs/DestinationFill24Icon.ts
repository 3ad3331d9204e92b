// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill24Icon = createIcon('DestinationFill24Icon', 24, 24, 'M12 2A8 8 0 0 0 4 10C4 14.4 8.08 19.82 12 22.62C15.92 19.82 20 14.4 20 10A8 8 0 0 0 12 2ZM12 5.5A4 4 0 0 0 12 13.5A4 4 0 0 0 12 5.5Z');
