// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownRightFill30Icon = createIcon('DropdownRightFill30Icon', 30, 30, 'M17.88 15L9.94 22.94A1.5 1.5 0 0 0 12.06 25.06L22.12 15L12.06 4.94A1.5 1.5 0 0 0 9.94 7.06L17.88 15Z');
