// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A disc with a check mark cut through it; the smaller white circle beneath, radius 4.5 against 5,
 * shows only through the cut.
 */
export const SuccessFill12Icon = createIcon('SuccessFill12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":4.5,"fill":"white"},{"type":"path","d":"M6 1A5 5 0 0 0 6 11A5 5 0 0 0 6 1ZM4.35 5.4L5.5 6.54L7.65 4.4A.5 .5 0 0 1 8.35 5.1L5.85 7.6A.5 .5 0 0 1 5.15 7.6L3.65 6.1A.5 .5 0 0 1 4.35 5.4Z","fillRule":"evenodd"}]);
