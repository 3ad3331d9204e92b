// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Even-odd filling cuts the letters and the folded corner out of the page, while the bowls of P
 * and D, nested one level deeper, fill again. The fold line is a separate path stroked with the
 * theme value.
 */
export const PdfFill18Icon = createIcon('PdfFill18Icon', 18, 18, [{"type":"path","d":"M10 1.5V5.25A.75 .75 0 0 0 10.75 6H14","stroke":"theme","strokeLinejoin":"round"},{"type":"path","d":"M3 2.25A1.25 1.25 0 0 1 4.25 1H10.44A.5 .5 0 0 1 10.81 1.16L14.87 5.64A.5 .5 0 0 1 15 5.97V15.75A1.25 1.25 0 0 1 13.75 17H4.25A1.25 1.25 0 0 1 3 15.75V2.25ZM13.4 5.5H10.75A.25 .25 0 0 1 10.5 5.25V2.31L13.4 5.5ZM6.3 8H5V11H5.6V10.1H6.3A1.05 1.05 0 0 0 6.3 8ZM7.9 8H9A1.5 1.5 0 0 1 9 11H7.9V8ZM11.2 11H11.8V9.9H12.7V9.3H11.8V8.6H13V8H11.2V11ZM6.3 9.5H5.6V8.6H6.3A.45 .45 0 0 1 6.3 9.5ZM9 10.4H8.5V8.6H9A.9 .9 0 0 1 9 10.4Z","fillRule":"evenodd"}]);
