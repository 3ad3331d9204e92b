// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationFill42Icon = createIcon('DestinationFill42Icon', 42, 42, 'M6.5 17.5A14.5 14.5 0 0 1 35.5 17.5A14.5 14.5 0 0 1 30.56 28.4L21.77 38.99A1 1 0 0 1 20.23 38.99L11.44 28.4A14.5 14.5 0 0 1 6.5 17.5ZM21 10A7.5 7.5 0 0 0 21 25A7.5 7.5 0 0 0 21 10Z');
