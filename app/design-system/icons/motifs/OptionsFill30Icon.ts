// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const OptionsFill30Icon = createIcon('OptionsFill30Icon', 30, 30, 'M3 15A3 3 0 0 1 9 15A3 3 0 0 1 3 15ZM12 15A3 3 0 0 1 18 15A3 3 0 0 1 12 15ZM24 12A3 3 0 0 0 24 18A3 3 0 0 0 24 12Z');
