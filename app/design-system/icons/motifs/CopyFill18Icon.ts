// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two overlapping sheets: the upper right one solid with its folded corner cut out, the
 * lower left one a one-unit border that stops where the solid sheet covers it.
 */
export const CopyFill18Icon = createIcon('CopyFill18Icon', 18, 18, 'M6 2.25A1.25 1.25 0 0 1 7.25 1H11.29A.5 .5 0 0 1 11.65 1.15L14.85 4.35A.5 .5 0 0 1 15 4.71V12.75A1.25 1.25 0 0 1 13.75 14H12V15.75A1.25 1.25 0 0 1 10.75 17H4.25A1.25 1.25 0 0 1 3 15.75V6.25A1.25 1.25 0 0 1 4.25 5H6V2.25ZM6 6H4.25A.25 .25 0 0 0 4 6.25V15.75A.25 .25 0 0 0 4.25 16H10.75A.25 .25 0 0 0 11 15.75V14H7.25A1.25 1.25 0 0 1 6 12.75V6ZM13.59 4.5H11.75A.25 .25 0 0 1 11.5 4.25V2.41L13.59 4.5Z');
