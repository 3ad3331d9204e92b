// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DropdownLeftFill24Icon = createIcon('DropdownLeftFill24Icon', 24, 24, 'M9.91 12.5L15.21 7.21A1 1 0 0 0 13.79 5.79L7.09 12.5L13.79 19.21A1 1 0 0 0 15.21 17.79L9.91 12.5Z');
