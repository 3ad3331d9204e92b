// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PcFill24Icon = createIcon('PcFill24Icon', 24, 24, 'M3.5 4A1.5 1.5 0 0 0 2 5.5V15.42A1.5 1.5 0 0 0 3.5 16.92H11.5V20H7.82A.5 .5 0 0 0 7.82 21H16.18A.5 .5 0 0 0 16.18 20H12.5V16.92H20.5A1.5 1.5 0 0 0 22 15.42V5.5A1.5 1.5 0 0 0 20.5 4H3.5ZM20.8 14.2H3.2V15.22H20.8V14.2Z');
