// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an open book with a spine strip from x 11.5 to 12.5. Both page outlines wind the same way
 * as the silhouette, so they read as openings only under an even-odd fill.
 */
export const ChapterFill24Icon = createIcon('ChapterFill24Icon', 24, 24, 'M4.5 4.6Q7.73 3.4 10.95 5.3H13.05Q16.27 3.4 19.5 4.6V5.53L21 6.2Q21.5 6.4 21.5 6.9V17.7Q21.5 18.2 20.9 18.2Q15.75 18 12 20Q8.25 18 3.1 18.2Q2.5 18.2 2.5 17.7V6.9Q2.5 6.4 3 6.2L4.5 5.53V4.6ZM11.4 6.8L11.5 6.87V16.82Q8.51 15.4 5.5 15.51V5.33A5.95 5.95 0 0 1 8.07 5.23Q9.71 5.54 11.4 6.8ZM18.5 15.51Q15.49 15.4 12.5 16.82V6.87L12.6 6.8Q14.29 5.54 15.93 5.23A5.82 5.82 0 0 1 18.5 5.33V15.51Z');
