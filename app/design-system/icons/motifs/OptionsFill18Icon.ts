// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const OptionsFill18Icon = createIcon('OptionsFill18Icon', 18, 18, 'M1 9A2 2 0 0 1 5 9A2 2 0 0 1 1 9ZM7 9A2 2 0 0 1 11 9A2 2 0 0 1 7 9ZM15 7A2 2 0 0 0 15 11A2 2 0 0 0 15 7Z');
