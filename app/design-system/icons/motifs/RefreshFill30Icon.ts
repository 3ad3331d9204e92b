// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshFill30Icon = createIcon('RefreshFill30Icon', 30, 30, 'M23.19 4.93L22.79 7.93A1 1 0 0 1 21.8 8.8H18.2A1 1 0 0 1 18.2 6.8H18.52A9.02 9.02 0 0 0 9.53 22.23A9 9 0 0 0 24 15.01A1 1 0 0 1 26 14.99A11 11 0 0 1 4.22 17.28A11 11 0 0 1 21.05 5.89L21.21 4.67A1 1 0 0 1 23.19 4.93Z');
