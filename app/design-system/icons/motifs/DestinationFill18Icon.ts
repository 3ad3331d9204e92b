// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill18Icon = createIcon('DestinationFill18Icon', 18, 18, 'M2.5 7.5A6.5 6.5 0 0 1 15.5 7.5A6.5 6.5 0 0 1 13.18 12.48L9.76 16.51A1 1 0 0 1 8.24 16.51L4.82 12.48A6.5 6.5 0 0 1 2.5 7.5ZM9 4.5A3 3 0 0 0 9 10.5A3 3 0 0 0 9 4.5Z');
