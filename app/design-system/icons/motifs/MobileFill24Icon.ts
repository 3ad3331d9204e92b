// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileFill24Icon = createIcon('MobileFill24Icon', 24, 24, 'M7 4.5A1.5 1.5 0 0 1 8.5 3H15.5A1.5 1.5 0 0 1 17 4.5V19.5A1.5 1.5 0 0 1 15.5 21H8.5A1.5 1.5 0 0 1 7 19.5V4.5ZM16 5.16H8V16.68H16V5.16ZM11.2 18.84A.8 .8 0 0 1 12.8 18.84A.8 .8 0 0 1 11.2 18.84Z');
