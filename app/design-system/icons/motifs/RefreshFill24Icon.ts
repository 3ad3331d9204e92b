// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshFill24Icon = createIcon('RefreshFill24Icon', 24, 24, 'M18.72 3.83L18.39 6.27A.88 .88 0 0 1 17.52 7.03H14.6A.87 .87 0 0 1 14.54 5.28A7.35 7.35 0 0 0 13.92 5.08A7.25 7.25 0 0 0 7.6 17.83A7.25 7.25 0 0 0 19.25 12.01A.87 .87 0 0 1 21 11.99A9 9 0 0 1 3.87 15.92A9 9 0 0 1 16.86 4.49L16.98 3.6A.87 .87 0 0 1 18.72 3.83Z');
