// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractOutline30Icon = createIcon('SubtractOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM9.5 14.5A.5 .5 0 0 0 9.5 15.5H20.5A.5 .5 0 0 0 20.5 14.5H9.5Z');
