// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two openings, the screen down to y 13 and the foot from y 14, leave a one-unit bar between them.
 * The slot sits inside the screen opening, so even-odd fills it again.
 */
export const TabletOutline18Icon = createIcon('TabletOutline18Icon', 18, 18, [{"type":"circle","cx":12.5,"cy":4.5,"r":0.5},{"type":"path","d":"M3.87 2.37A1.25 1.25 0 0 0 3.5 3.25V14.75A1.25 1.25 0 0 0 4.75 16H13.25A1.25 1.25 0 0 0 14.5 14.75V3.25A1.25 1.25 0 0 0 13.25 2H4.75A1.25 1.25 0 0 0 3.87 2.37ZM4.5 13H13.5V3.25A.25 .25 0 0 0 13.25 3H4.75A.25 .25 0 0 0 4.5 3.25V13ZM8.5 4A.5 .5 0 0 0 8.5 5H9.5A.5 .5 0 0 0 9.5 4H8.5ZM4.5 14.75V14H13.5V14.75A.25 .25 0 0 1 13.25 15H4.75A.25 .25 0 0 1 4.5 14.75Z","fillRule":"evenodd"}]);
