// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bookmark with a stroked fold behind it. The body comes second, so its edge at x 11.8
 * covers the stroke's open ends.
 */
export const BookmarkFill18Icon = createIcon('BookmarkFill18Icon', 18, 18, [{"type":"path","d":"M11.34 2.56C13.14 1.44 13.5 3.12 13.5 4.24V9.28H11.43","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M4.44 1.94A1.5 1.5 0 0 1 5.5 1.5H11.8V16.18A.15 .15 0 0 1 11.55 16.29L7.9 13.2L4.25 16.29A.15 .15 0 0 1 4 16.18V3A1.5 1.5 0 0 1 4.44 1.94Z"}]);
