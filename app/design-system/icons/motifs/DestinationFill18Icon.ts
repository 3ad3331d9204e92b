// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill18Icon = createIcon('DestinationFill18Icon', 18, 18, 'M9 1A6.5 6.5 0 0 0 2.5 7.5C2.5 11.07 5.82 14.84 9 17.11C12.19 14.84 15.5 11.07 15.5 7.5A6.5 6.5 0 0 0 9 1ZM9 4A3 3 0 0 0 9 10A3 3 0 0 0 9 4Z');
