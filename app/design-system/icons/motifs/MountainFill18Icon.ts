// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Layers a mountain on a canvas 19 wide and 18 high. The even-odd path cuts out both summit and
 * lower slope; the last path then fills the slope, leaving the summit cap open.
 */
export const MountainFill18Icon = createIcon('MountainFill18Icon', 19, 18, [{"type":"path","d":"M9.13 3.77A.9 .9 0 0 1 10.69 3.77L16.64 14.25A.5 .5 0 0 1 16.2 15H3.6A.5 .5 0 0 1 3.17 14.25L9.13 3.77ZM7.46 8.72L9.91 4.41L12.06 8.22L11.43 9.19L9.88 7.55L8.26 9.47L7.46 8.72ZM6.95 9.62L4.46 14H15.34L12.62 9.2L11.57 10.81L9.92 9.05L8.34 10.93L6.95 9.62Z","fillRule":"evenodd"},{"type":"circle","cx":15.41,"cy":3.5,"r":2,"stroke":"theme"},{"type":"path","d":"M6.95 9.1L8.3 10.2L9.9 8.3L11.5 10L12.85 8.9L15.5 14.3H4.3Z","stroke":"theme","fill":"theme"}]);
