// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const OptionsFill24Icon = createIcon('OptionsFill24Icon', 24, 24, 'M2 12A2.5 2.5 0 0 1 7 12A2.5 2.5 0 0 1 2 12ZM9.5 12A2.5 2.5 0 0 1 14.5 12A2.5 2.5 0 0 1 9.5 12ZM19.5 9.5A2.5 2.5 0 0 0 19.5 14.5A2.5 2.5 0 0 0 19.5 9.5Z');
