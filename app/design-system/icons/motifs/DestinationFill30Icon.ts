// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill30Icon = createIcon('DestinationFill30Icon', 30, 30, 'M15 2A10.5 10.5 0 0 0 4.5 12.5C4.5 18.27 9.85 24.95 15 28.63C20.15 24.95 25.5 18.27 25.5 12.5A10.5 10.5 0 0 0 15 2ZM15 7A5 5 0 0 0 15 17A5 5 0 0 0 15 7Z');
