// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownLeftFill30Icon = createIcon('DropdownLeftFill30Icon', 30, 30, 'M12.12 15L20.06 7.06A1.5 1.5 0 0 0 17.94 4.94L7.88 15L17.94 25.06A1.5 1.5 0 0 0 20.06 22.94L12.12 15Z');
