// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ProfileFill24Icon = createIcon('ProfileFill24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM9.21 9.66A2.79 2.79 0 0 1 14.79 9.66A2.79 2.79 0 0 1 9.21 9.66ZM16.58 16.24A6.48 6.48 0 0 1 17.66 17.66A8 8 0 0 1 6.34 17.66A6.48 6.48 0 0 1 16.58 16.24Z');
