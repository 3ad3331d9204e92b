// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The fold line is what remains between the page opening, ending at x 13, and the flap opening,
 * starting at x 14. Text bars start at y 11, 14.5 and 18, 3.5 apart.
 */
export const PdfOutline24Icon = createIcon('PdfOutline24Icon', 24, 24, 'M6.5 2A1.5 1.5 0 0 0 5 3.5V20.5A1.5 1.5 0 0 0 6.5 22H17.5A1.5 1.5 0 0 0 19 20.5V7.21A.5 .5 0 0 0 18.85 6.85L14.15 2.15A.5 .5 0 0 0 13.79 2H6.5ZM13 6.5V3H6.5A.5 .5 0 0 0 6 3.5V20.5A.5 .5 0 0 0 6.5 21H17.5A.5 .5 0 0 0 18 20.5V8H14.5A1.5 1.5 0 0 1 13 6.5ZM14 3.41L17.59 7H14.5A.5 .5 0 0 1 14 6.5V3.41ZM16 11H8A.5 .5 0 0 0 8 12H16A.5 .5 0 0 0 16 11ZM8 14.5H16A.5 .5 0 0 1 16 15.5H8A.5 .5 0 0 1 8 14.5ZM16 18H8A.5 .5 0 0 0 8 19H16A.5 .5 0 0 0 16 18Z');
