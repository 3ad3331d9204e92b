// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ProfileFill30Icon = createIcon('ProfileFill30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM11.28 11.88A3.72 3.72 0 0 1 18.72 11.88A3.72 3.72 0 0 1 11.28 11.88ZM21.11 20.65A8.64 8.64 0 0 1 22.71 22.85A10.98 10.98 0 0 1 7.29 22.85A8.64 8.64 0 0 1 21.11 20.65Z');
