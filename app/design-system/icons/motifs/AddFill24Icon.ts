// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const AddFill24Icon = createIcon('AddFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 7.5A.5 .5 0 0 1 12.5 8V11.5H16A.5 .5 0 0 1 16 12.5H12.5V16A.5 .5 0 0 1 11.5 16V12.5H8A.5 .5 0 0 1 8 11.5H11.5V8A.5 .5 0 0 1 12 7.5Z');
