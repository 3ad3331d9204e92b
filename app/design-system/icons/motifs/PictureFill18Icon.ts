// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The second subpath cuts out the sky, with the hills as its lower edge. The sun lies inside that
 * opening, so even-odd fills it again.
 */
export const PictureFill18Icon = createIcon('PictureFill18Icon', 18, 18, 'M3.25 2A1.25 1.25 0 0 0 2 3.25V14.75A1.25 1.25 0 0 0 3.25 16H14.75A1.25 1.25 0 0 0 16 14.75V3.25A1.25 1.25 0 0 0 14.75 2H3.25ZM13.14 7.43L15 9.29V3.25A.25 .25 0 0 0 14.75 3H3.25A.25 .25 0 0 0 3 3.25V11.29L4.86 9.43A.9 .9 0 0 1 6.14 9.43L8 11.29L11.86 7.43A.9 .9 0 0 1 13.14 7.43ZM7 4A2 2 0 0 0 7 8A2 2 0 0 0 7 4Z');
