// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileFill18Icon = createIcon('MobileFill18Icon', 18, 18, 'M5 3.25A1.25 1.25 0 0 1 6.25 2H11.75A1.25 1.25 0 0 1 13 3.25V13H5V3.25ZM8 3.5A.5 .5 0 0 0 8 4.5H10A.5 .5 0 0 0 10 3.5H8ZM5 14H13V14.75A1.25 1.25 0 0 1 11.75 16H6.25A1.25 1.25 0 0 1 5 14.75V14Z');
