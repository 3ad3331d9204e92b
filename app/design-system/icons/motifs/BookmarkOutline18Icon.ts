// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const BookmarkOutline18Icon = createIcon('BookmarkOutline18Icon', 18, 18, [{"type":"path","d":"M11.5 9.5H13.5V3A1 1 0 0 0 12.5 2H6A1.5 1.5 0 0 0 4.5 3.5V16L8 14L11.5 16V3A1 1 0 0 1 12.5 2","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"}]);
