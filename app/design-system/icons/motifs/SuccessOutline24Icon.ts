// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The ring is radius 9 less radius 8, and needs evenodd because both circles turn the same way;
 * the tick is a separate path.
 */
export const SuccessOutline24Icon = createIcon('SuccessOutline24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4Z","fillRule":"evenodd"},{"type":"path","d":"M10.63 14.04L8.23 11.65A.5 .5 0 0 0 7.52 12.35L10.27 15.1A.5 .5 0 0 0 10.98 15.1L16.48 9.6A.5 .5 0 0 0 15.77 8.9L10.63 14.04Z","fillRule":"evenodd"}]);
