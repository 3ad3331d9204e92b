// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Places a white disc under the badge so that the even-odd holes forming the "i" show white
 * instead of the background.
 */
export const InformationFill12Icon = createIcon('InformationFill12Icon', 12, 12, [{"type":"path","d":"M1.5 6A4.5 4.5 0 0 1 10.5 6A4.5 4.5 0 0 1 1.5 6Z","fill":"white"},{"type":"path","d":"M6 1A5 5 0 0 0 6 11A5 5 0 0 0 6 1ZM5.5 4A.5 .5 0 0 1 6.5 4A.5 .5 0 0 1 5.5 4ZM5.5 5.5A.5 .5 0 0 1 6.5 5.5V8A.5 .5 0 0 1 5.5 8V5.5Z","fillRule":"evenodd"}]);
