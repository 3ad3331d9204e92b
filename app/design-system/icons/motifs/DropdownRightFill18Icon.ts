// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownRightFill18Icon = createIcon('DropdownRightFill18Icon', 18, 18, 'M9.94 9L6.47 12.47A.75 .75 0 0 0 7.53 13.53L12.06 9L7.53 4.47A.75 .75 0 0 0 6.47 5.53L9.94 9Z');
