// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownRightFill24Icon = createIcon('DropdownRightFill24Icon', 24, 24, 'M14.09 12.5L8.79 17.79A1 1 0 0 0 10.21 19.21L16.91 12.5L10.21 5.79A1 1 0 0 0 8.79 7.21L14.09 12.5Z');
