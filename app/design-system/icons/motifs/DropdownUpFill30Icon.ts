// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownUpFill30Icon = createIcon('DropdownUpFill30Icon', 30, 30, 'M15 12.12L22.94 20.06A1.5 1.5 0 0 0 25.06 17.94L15 7.88L4.94 17.94A1.5 1.5 0 0 0 7.06 20.06L15 12.12Z');
