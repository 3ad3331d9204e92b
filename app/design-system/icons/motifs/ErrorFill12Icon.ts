// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc with a cross cut out, over a white circle listed first so that it shows through the
 * cut when painted in order.
 */
export const ErrorFill12Icon = createIcon('ErrorFill12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":3,"fill":"white"},{"type":"path","d":"M6 1A5 5 0 0 0 6 11A5 5 0 0 0 6 1ZM4.85 4.15L6 5.29L7.15 4.15A.5 .5 0 0 1 7.85 4.85L6.71 6L7.85 7.15A.5 .5 0 0 1 7.15 7.85L6 6.71L4.85 7.85A.5 .5 0 0 1 4.15 7.15L5.29 6L4.15 4.85A.5 .5 0 0 1 4.85 4.15Z","fillRule":"evenodd"}]);
