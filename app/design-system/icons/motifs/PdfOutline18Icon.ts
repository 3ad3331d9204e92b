// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two openings, the page interior and the corner triangle, leave the fold as a one-unit line
 * between x 9.5 and 10.5. The text bars inside repeat every 2.5 units: y 8.5, 11 and 13.5.
 */
export const PdfOutline18Icon = createIcon('PdfOutline18Icon', 18, 18, 'M3.44 1.44A1.5 1.5 0 0 0 3 2.5V15.5A1.5 1.5 0 0 0 4.5 17H13.5A1.5 1.5 0 0 0 15 15.5V5.71A.5 .5 0 0 0 14.85 5.35L10.65 1.15A.5 .5 0 0 0 10.29 1H4.5A1.5 1.5 0 0 0 3.44 1.44ZM9.5 5V2H4.5A.5 .5 0 0 0 4 2.5V15.5A.5 .5 0 0 0 4.5 16H13.5A.5 .5 0 0 0 14 15.5V6.5H11A1.5 1.5 0 0 1 9.5 5ZM10.5 2.41L13.59 5.5H11A.5 .5 0 0 1 10.5 5V2.41ZM12 8.5H6A.5 .5 0 0 0 6 9.5H12A.5 .5 0 0 0 12 8.5ZM6 11H12A.5 .5 0 0 1 12 12H6A.5 .5 0 0 1 6 11ZM12 13.5H6A.5 .5 0 0 0 6 14.5H12A.5 .5 0 0 0 12 13.5Z');
