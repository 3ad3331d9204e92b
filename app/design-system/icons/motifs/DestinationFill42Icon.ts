// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill42Icon = createIcon('DestinationFill42Icon', 42, 42, 'M10.75 7.25A14.5 14.5 0 0 0 6.5 17.5C6.5 25.48 13.9 34.54 21 39.62C28.1 34.54 35.5 25.48 35.5 17.5A14.5 14.5 0 0 0 10.75 7.25ZM21 8.5A7.5 7.5 0 0 0 21 23.5A7.5 7.5 0 0 0 21 8.5Z');
