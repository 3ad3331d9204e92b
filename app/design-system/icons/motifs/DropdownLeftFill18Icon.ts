// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownLeftFill18Icon = createIcon('DropdownLeftFill18Icon', 18, 18, 'M8.06 9L11.53 5.53A.75 .75 0 0 0 10.47 4.47L5.94 9L10.47 13.53A.75 .75 0 0 0 11.53 12.47L8.06 9Z');
