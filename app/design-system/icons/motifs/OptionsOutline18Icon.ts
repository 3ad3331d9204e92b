// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const OptionsOutline18Icon = createIcon('OptionsOutline18Icon', 18, 18, 'M3 7A2 2 0 0 0 3 11A2 2 0 0 0 3 7ZM9 7A2 2 0 0 0 9 11A2 2 0 0 0 9 7ZM13 9A2 2 0 0 1 17 9A2 2 0 0 1 13 9ZM3 8A1 1 0 0 0 3 10A1 1 0 0 0 3 8ZM9 8A1 1 0 0 0 9 10A1 1 0 0 0 9 8ZM14 9A1 1 0 0 1 16 9A1 1 0 0 1 14 9Z');
