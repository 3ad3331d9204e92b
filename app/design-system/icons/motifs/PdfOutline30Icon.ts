// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outer corners of radius 1.5 and inner ones of .5 keep the border one unit wide. The bars start
 * at y 13.5, 18 and 22.5, an even 4.5 step that a moved bar would break.
 */
export const PdfOutline30Icon = createIcon('PdfOutline30Icon', 30, 30, 'M7.5 2A1.5 1.5 0 0 0 6 3.5V26.5A1.5 1.5 0 0 0 7.5 28H22.5A1.5 1.5 0 0 0 24 26.5V8.71A.5 .5 0 0 0 23.85 8.35L17.65 2.15A.5 .5 0 0 0 17.29 2H7.5ZM16.5 8V3H7.5A.5 .5 0 0 0 7 3.5V26.5A.5 .5 0 0 0 7.5 27H22.5A.5 .5 0 0 0 23 26.5V9.5H18A1.5 1.5 0 0 1 16.5 8ZM17.5 3.41L22.59 8.5H18A.5 .5 0 0 1 17.5 8V3.41ZM21 13.5H9A.5 .5 0 0 0 9 14.5H21A.5 .5 0 0 0 21 13.5ZM9 18H21A.5 .5 0 0 1 21 19H9A.5 .5 0 0 1 9 18ZM21 22.5H9A.5 .5 0 0 0 9 23.5H21A.5 .5 0 0 0 21 22.5Z');
