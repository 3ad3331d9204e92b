// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ProfileFill18Icon = createIcon('ProfileFill18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM6.68 7.05A2.32 2.32 0 0 1 11.32 7.05A2.32 2.32 0 0 1 6.68 7.05ZM12.82 12.53A5.4 5.4 0 0 1 13.63 13.56Q13.61 13.58 13.6 13.6A6.5 6.5 0 0 1 4.4 13.6Q4.39 13.58 4.37 13.56A5.4 5.4 0 0 1 12.82 12.53Z');
