// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The upper body ends at y 24 and the lower starts at 25; that gap, the slot and the dot show the
 * background.
 */
export const TabletFill30Icon = createIcon('TabletFill30Icon', 30, 30, 'M7.25 3A1.75 1.75 0 0 0 5.5 4.75V24H24.5V4.75A1.75 1.75 0 0 0 22.75 3H7.25ZM13 5.5A.5 .5 0 0 1 13.5 5H16.5A.5 .5 0 0 1 16.5 6H13.5A.5 .5 0 0 1 13 5.5ZM22 5A.5 .5 0 0 0 22 6A.5 .5 0 0 0 22 5ZM24.5 25H5.5V25.25A1.75 1.75 0 0 0 7.25 27H22.75A1.75 1.75 0 0 0 24.5 25.25V25Z');
