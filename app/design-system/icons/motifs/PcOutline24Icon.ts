// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PcOutline24Icon = createIcon('PcOutline24Icon', 24, 24, 'M2 5.5A1.5 1.5 0 0 1 3.5 4H20.5A1.5 1.5 0 0 1 22 5.5V15.42A1.5 1.5 0 0 1 20.5 16.92H12.5V20H16.18A.5 .5 0 0 1 16.18 21H7.82A.5 .5 0 0 1 7.82 20H11.5V16.92H3.5A1.5 1.5 0 0 1 2 15.42V5.5ZM21 13.6H3V5.5A.5 .5 0 0 1 3.5 5H20.5A.5 .5 0 0 1 21 5.5V13.6ZM20.5 15.92H12.27A.5 .5 0 0 0 11.73 15.92H3.5A.5 .5 0 0 1 3 15.42V14.6H21V15.42A.5 .5 0 0 1 20.5 15.92Z');
