// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two four-pointed sparkles with inward-curving sides, the small one centred near (13.6,
 * 4.9) and the large one near (7.4, 11.1).
 */
export const IconsFill18Icon = createIcon('IconsFill18Icon', 18, 18, 'M17.02 4.86C14.82 4.24 14.21 3.63 13.59 1.43C12.97 3.63 12.36 4.24 10.16 4.86C12.36 5.48 12.97 6.09 13.59 8.29C14.21 6.09 14.82 5.48 17.02 4.86ZM13.28 11.1C9.49 10.03 8.42 8.96 7.35 5.17C6.29 8.96 5.22 10.03 1.43 11.1C5.22 12.16 6.29 13.23 7.35 17.02C8.42 13.23 9.49 12.16 13.28 11.1Z');
