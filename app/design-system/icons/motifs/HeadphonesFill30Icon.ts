// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HeadphonesFill30Icon = createIcon('HeadphonesFill30Icon', 30, 30, 'M5.63 13.5V13.52A3 3 0 0 0 3 16.5V22.5A3 3 0 0 0 6 25.5H10V13.5H7.38A7.62 7.62 0 0 1 22.63 13.5H20V25.5H24A3 3 0 0 0 27 22.5V16.5A3 3 0 0 0 24.38 13.52V13.5A9.37 9.37 0 0 0 5.63 13.5Z');
