// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the band and the two cups as separate even-odd paths. The cups mirror each other about x
 * 15 (3 to 10 becomes 20 to 27), so a change to one needs its mirror.
 */
export const HeadphonesOutline30Icon = createIcon('HeadphonesOutline30Icon', 30, 30, [{"type":"path","d":"M6.63 10.19A9 9 0 0 0 6 13.5H7A8 8 0 0 1 23 13.5H24A9 9 0 0 0 6.63 10.19Z","fillRule":"evenodd"},{"type":"path","d":"M3.88 14.38A3 3 0 0 0 3 16.5V22.5A3 3 0 0 0 6 25.5H10V13.5H6A3 3 0 0 0 3.88 14.38ZM4 16.5V22.5A2 2 0 0 0 6 24.5H9V14.5H6A2 2 0 0 0 4 16.5Z","fillRule":"evenodd"},{"type":"path","d":"M26.12 14.38A3 3 0 0 1 27 16.5V22.5A3 3 0 0 1 24 25.5H20V13.5H24A3 3 0 0 1 26.12 14.38ZM26 16.5V22.5A2 2 0 0 1 24 24.5H21V14.5H24A2 2 0 0 1 26 16.5Z","fillRule":"evenodd"}]);
