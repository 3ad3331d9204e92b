// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ProfileFill30Icon = createIcon('ProfileFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 7.24 22.8L7.86 19.72A4 4 0 0 1 11.78 16.5H18.22A4 4 0 0 1 22.14 19.72L22.76 22.8A11 11 0 0 0 15 4ZM15 6A4.5 4.5 0 0 0 15 15A4.5 4.5 0 0 0 15 6Z');
