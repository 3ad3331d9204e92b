// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractFill30Icon = createIcon('SubtractFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9.5 14.5A.5 .5 0 0 0 9.5 15.5H20.5A.5 .5 0 0 0 20.5 14.5H9.5Z');
