// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const StopwatchFill24Icon = createIcon('StopwatchFill24Icon', 24, 24, 'M14.1 2H9.9A.5 .5 0 0 0 9.9 3H11.5V5.92A.5 .5 0 0 0 11.51 6.02A8 8 0 0 0 12 22A8 8 0 0 0 12.49 6.02A.5 .5 0 0 0 12.5 5.92V3H14.1A.5 .5 0 0 0 14.1 2ZM17.77 5.97L18.97 7.3A.5 .5 0 0 1 18.23 7.96L17.03 6.63A.5 .5 0 0 1 17.77 5.97ZM12.5 10.1V14.09A.5 .5 0 0 1 11.5 14.09V10.1A.5 .5 0 0 1 12.5 10.1Z');
