// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const BookmarkOutline18Icon = createIcon('BookmarkOutline18Icon', 18, 18, [{"type":"path","d":"M11.34 2.56C13.14 1.44 13.5 3.12 13.5 4.24V9.28H11.52V16L8.01 13.2L4.5 16V3.4C4.5 2.42 4.95 2 5.94 2H12.42","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"}]);
