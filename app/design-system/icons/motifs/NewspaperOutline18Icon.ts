// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Adds a front-sheet cutout, x=3 to 12, to the solid newspaper's layout, leaving a one-unit
 * border. Being inside that cutout reverses the details under even-odd filling: text lines turn
 * solid and the picture becomes a frame.
 */
export const NewspaperOutline18Icon = createIcon('NewspaperOutline18Icon', 18, 18, 'M2.5 2A.5 .5 0 0 0 2 2.5V14.25A1.75 1.75 0 0 0 3.75 16H14.25A1.75 1.75 0 0 0 16 14.25V5A.5 .5 0 0 0 15.5 4.5H13V2.5A.5 .5 0 0 0 12.5 2H2.5ZM13 5.5V14.25A.75 .75 0 0 0 13.75 15H14.25A.75 .75 0 0 0 15 14.25V5.5H13ZM12 4.5V3H3V14.25A.75 .75 0 0 0 3.75 15H12V4.5ZM4 4.5A.5 .5 0 0 1 4.5 4H10.5A.5 .5 0 0 1 10.5 5H4.5A.5 .5 0 0 1 4 4.5ZM4.5 6.25A.5 .5 0 0 0 4.5 7.25H10.5A.5 .5 0 0 0 10.5 6.25H4.5ZM4 9.5A.5 .5 0 0 1 4.5 9H5.5A.5 .5 0 0 1 5.5 10H4.5A.5 .5 0 0 1 4 9.5ZM11 9H7V14H11V9ZM8 10V13H10V10H8ZM4.5 12A.5 .5 0 0 0 4.5 13H5.5A.5 .5 0 0 0 5.5 12H4.5Z');
