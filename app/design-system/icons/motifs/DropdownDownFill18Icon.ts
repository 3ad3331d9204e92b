// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownDownFill18Icon = createIcon('DropdownDownFill18Icon', 18, 18, 'M9 9.94L5.53 6.47A.75 .75 0 0 0 4.47 7.53L9 12.06L13.53 7.53A.75 .75 0 0 0 12.47 6.47L9 9.94Z');
