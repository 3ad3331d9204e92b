// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownDownFill30Icon = createIcon('DropdownDownFill30Icon', 30, 30, 'M15 17.88L7.06 9.94A1.5 1.5 0 0 0 4.94 12.06L15 22.12L25.06 12.06A1.5 1.5 0 0 0 22.94 9.94L15 17.88Z');
