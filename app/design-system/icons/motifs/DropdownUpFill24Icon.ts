// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownUpFill24Icon = createIcon('DropdownUpFill24Icon', 24, 24, 'M12 10.41L17.29 15.71A1 1 0 0 0 18.71 14.29L12 7.59L5.29 14.29A1 1 0 0 0 6.71 15.71L12 10.41Z');
