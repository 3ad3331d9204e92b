// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The inner circle is drawn from a tilted diameter, 4.77 19.05 to 25.23 10.95, but is still
 * centred on 15 15.
 */
export const TimeOutline30Icon = createIcon('TimeOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4.77 19.05A11 11 0 0 1 25.23 10.95A11 11 0 0 1 4.77 19.05ZM15.5 8.56V15.19L19.42 17.8A.5 .5 0 0 1 18.86 18.64L14.72 15.88A.5 .5 0 0 1 14.5 15.46V8.56A.5 .5 0 0 1 15.5 8.56Z');
