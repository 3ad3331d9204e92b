// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body starts at 4.5, halfway under the frame's 4 to 5 edge, so no seam shows between them.
 * Inner shapes fill again inside the display and button cuts, which leaves only thin lines open.
 */
export const VendingMachineFill24Icon = createIcon('VendingMachineFill24Icon', 24, 24, [{"type":"path","d":"M4.5 2A.5 .5 0 0 0 4 2.5V21.5A.5 .5 0 0 0 4.5 22H19.5A.5 .5 0 0 0 20 21.5V2.5A.5 .5 0 0 0 19.5 2H4.5ZM5 21V3H19V21H5Z","fillRule":"evenodd"},{"type":"path","d":"M19.5 2.5H4.5V21.5H19.5V2.5ZM6 4.5A.5 .5 0 0 1 6.5 4H13.5A.5 .5 0 0 1 14 4.5V14.5A.5 .5 0 0 1 13.5 15H6.5A.5 .5 0 0 1 6 14.5V4.5ZM15 4H18V7H15V4ZM7 5V14H13V5H7ZM16 6V5H17V6H16ZM18 8H15V11H18V8ZM16 9V10H17V9H16ZM15 12H18V15H15V12ZM16 14V13H17V14H16ZM6 18A.5 .5 0 0 1 6.5 17.5H17.5A.5 .5 0 0 1 17.5 18.5H6.5A.5 .5 0 0 1 6 18Z","fillRule":"evenodd"}]);
