// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The corner flap is its own subpath, held one unit from the page body (x 16.5 against 17.5) and
 * touching it only at the ends. Even-odd cuts the three text bars out of the page; the diagonal is
 * stroked separately.
 */
export const PdfFill30Icon = createIcon('PdfFill30Icon', 30, 30, [{"type":"path","d":"M17.5 2.5L23.5 8.5","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M6 3.5A1.5 1.5 0 0 1 7.5 2H17A.5 .5 0 0 0 16.5 2.5V8A1.5 1.5 0 0 0 18 9.5H23.5A.5 .5 0 0 0 24 9V26.5A1.5 1.5 0 0 1 22.5 28H7.5A1.5 1.5 0 0 1 6 26.5V3.5ZM24 9V8.71A.5 .5 0 0 0 23.85 8.35L17.65 2.15A.5 .5 0 0 0 17.29 2H17A.5 .5 0 0 1 17.5 2.5V8A.5 .5 0 0 0 18 8.5H23.5A.5 .5 0 0 1 24 9ZM21 13.5H9A.5 .5 0 0 0 9 14.5H21A.5 .5 0 0 0 21 13.5ZM9 18H21A.5 .5 0 0 1 21 19H9A.5 .5 0 0 1 9 18ZM21 22.5H9A.5 .5 0 0 0 9 23.5H21A.5 .5 0 0 0 21 22.5Z","fillRule":"evenodd"}]);
