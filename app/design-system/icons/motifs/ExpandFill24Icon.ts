// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two outward corner arrows with lines about 1.75 units thick; each point mirrors through
 * (12, 12), so edit both arrows together.
 */
export const ExpandFill24Icon = createIcon('ExpandFill24Icon', 24, 24, 'M14.12 11.12L19.13 6.11V9.5A.87 .87 0 0 0 20.88 9.5V4A.88 .88 0 0 0 20 3.13H14.5A.87 .87 0 0 0 14.5 4.88H17.89L12.88 9.88A.87 .87 0 0 0 14.12 11.12ZM9.88 12.88L4.88 17.89V14.5A.87 .87 0 0 0 3.13 14.5V20A.88 .88 0 0 0 4 20.88H9.5A.87 .87 0 0 0 9.5 19.13H6.11L11.12 14.12A.87 .87 0 0 0 9.88 12.88Z');
