// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractFill24Icon = createIcon('SubtractFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM8 11.5A.5 .5 0 0 0 8 12.5H16A.5 .5 0 0 0 16 11.5H8Z');
