// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Inner corners use radius .25 against 1.25 outside, which keeps the frame one unit thick. The
 * solid row between y 11 and y 12 separates the two openings.
 */
export const PcOutline18Icon = createIcon('PcOutline18Icon', 18, 18, 'M1 4.25A1.25 1.25 0 0 1 2.25 3H15.75A1.25 1.25 0 0 1 17 4.25V12.75A1.25 1.25 0 0 1 15.75 14H11.09L11.29 15H12.5A.5 .5 0 0 1 12.5 16H5.5A.5 .5 0 0 1 5.5 15H6.71L6.91 14H2.25A1.25 1.25 0 0 1 1 12.75V4.25ZM7.71 15H10.29L10.09 14H7.91L7.71 15ZM16 11H2V4.25A.25 .25 0 0 1 2.25 4H15.75A.25 .25 0 0 1 16 4.25V11ZM2 12V12.75A.25 .25 0 0 0 2.25 13H15.75A.25 .25 0 0 0 16 12.75V12H2Z');
