// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PdfFill18Icon = createIcon('PdfFill18Icon', 18, 18, [{"type":"path","d":"M10.5 1.5L14.5 5.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M3 2.5A1.5 1.5 0 0 1 4.5 1H10A.5 .5 0 0 0 9.5 1.5V5A1.5 1.5 0 0 0 11 6.5H14.5A.5 .5 0 0 0 15 6V15.5A1.5 1.5 0 0 1 13.5 17H4.5A1.5 1.5 0 0 1 3 15.5V2.5ZM15 6V5.71A.5 .5 0 0 0 14.85 5.35L10.65 1.15A.5 .5 0 0 0 10.29 1H10A.5 .5 0 0 1 10.5 1.5V5A.5 .5 0 0 0 11 5.5H14.5A.5 .5 0 0 1 15 6ZM12 8.5H6A.5 .5 0 0 0 6 9.5H12A.5 .5 0 0 0 12 8.5ZM6 11H12A.5 .5 0 0 1 12 12H6A.5 .5 0 0 1 6 11ZM12 13.5H6A.5 .5 0 0 0 6 14.5H12A.5 .5 0 0 0 12 13.5Z","fillRule":"evenodd"}]);
