// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownDownFill24Icon = createIcon('DropdownDownFill24Icon', 24, 24, 'M12 13.59L6.71 8.29A1 1 0 0 0 5.29 9.71L12 16.41L18.71 9.71A1 1 0 0 0 17.29 8.29L12 13.59Z');
