// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownUpFill18Icon = createIcon('DropdownUpFill18Icon', 18, 18, 'M9 8.06L12.47 11.53A.75 .75 0 0 0 13.53 10.47L9 5.94L4.47 10.47A.75 .75 0 0 0 5.53 11.53L9 8.06Z');
