// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PdfFill24Icon = createIcon('PdfFill24Icon', 24, 24, [{"type":"path","d":"M14 2.5L18.5 7","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M5 3.5A1.5 1.5 0 0 1 6.5 2H13.5A.5 .5 0 0 0 13 2.5V6.5A1.5 1.5 0 0 0 14.5 8H18.5A.5 .5 0 0 0 19 7.5V20.5A1.5 1.5 0 0 1 17.5 22H6.5A1.5 1.5 0 0 1 5 20.5V3.5ZM19 7.5V7.21A.5 .5 0 0 0 18.85 6.85L14.15 2.15A.5 .5 0 0 0 13.79 2H13.5A.5 .5 0 0 1 14 2.5V6.5A.5 .5 0 0 0 14.5 7H18.5A.5 .5 0 0 1 19 7.5ZM16 11H8A.5 .5 0 0 0 8 12H16A.5 .5 0 0 0 16 11ZM8 14.5H16A.5 .5 0 0 1 16 15.5H8A.5 .5 0 0 1 8 14.5ZM16 18H8A.5 .5 0 0 0 8 19H16A.5 .5 0 0 0 16 18Z","fillRule":"evenodd"}]);
