// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill30Icon = createIcon('DestinationFill30Icon', 30, 30, 'M4.5 12.5A10.5 10.5 0 0 1 25.5 12.5A10.5 10.5 0 0 1 22.06 20.28L15.78 27.98A1 1 0 0 1 14.22 27.98L7.94 20.28A10.5 10.5 0 0 1 4.5 12.5ZM15 7.5A5 5 0 0 0 15 17.5A5 5 0 0 0 15 7.5Z');
