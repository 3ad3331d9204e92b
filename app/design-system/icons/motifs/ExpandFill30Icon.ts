// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandFill30Icon = createIcon('ExpandFill30Icon', 30, 30, 'M17.46 3.75H25.25A1 1 0 0 1 26.25 4.75V12.54A1 1 0 0 1 24.25 12.54V7.16L17.76 13.66A1 1 0 0 1 16.34 12.24L22.84 5.75H17.46A1 1 0 0 1 17.46 3.75ZM5.75 22.84L12.24 16.34A1 1 0 0 1 13.66 17.76L7.16 24.25H12.54A1 1 0 0 1 12.54 26.25H4.75A1 1 0 0 1 3.75 25.25V17.46A1 1 0 0 1 5.75 17.46V22.84Z');
