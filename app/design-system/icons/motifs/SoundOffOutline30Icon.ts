// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Here the cone's lower right strip comes first and the slashed, hollowed path second, the reverse
 * of the smaller sizes. The two do not overlap, so the order leaves the picture unchanged.
 */
export const SoundOffOutline30Icon = createIcon('SoundOffOutline30Icon', 30, 31, [{"type":"path","d":"M11.44 20.26L12.13 19.46L20 22.53V10.35L21 9.19V22.53A1 1 0 0 1 19.64 23.47L11.44 20.26Z"},{"type":"path","d":"M20.56 6.64L23.12 3.67A.5 .5 0 0 1 23.88 4.33L21 7.66L20 8.82L11.15 19.07L10.45 19.87L4.88 26.33A.5 .5 0 0 1 4.12 25.67L9.45 19.5H6.25A1.75 1.75 0 0 1 4.5 17.75V12.25A1.75 1.75 0 0 1 6.25 10.5H9.5L10.5 10.11L19.64 6.53A1 1 0 0 1 20.56 6.64ZM19.77 7.56L10.5 11.18V18.29L19.77 7.56ZM9.5 11.5V18.5H6.25A.75 .75 0 0 1 5.5 17.75V12.25A.75 .75 0 0 1 6.25 11.5H9.5Z","fillRule":"evenodd"}]);
