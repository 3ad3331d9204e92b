// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an open book whose pages flank a spine strip from x 14.5 to 15.5. The three outlines share
 * one winding direction, so it takes an even-odd fill to open the pages.
 */
export const ChapterFill30Icon = createIcon('ChapterFill30Icon', 30, 30, 'M5.5 5.6Q9.8 4.15 14.1 6.8H15.9Q20.2 4.15 24.5 5.6V6.98L26.5 7.7Q27 7.9 27 8.4V22.1Q27 22.6 26.4 22.6Q19.75 22.4 15 25Q10.25 22.4 3.6 22.6Q3 22.6 3 22.1V8.4Q3 7.9 3.5 7.7L5.5 6.98V5.6ZM14.42 8.21L14.5 8.27V21.44Q10.51 19.58 6.5 19.73V6.35A8.33 8.33 0 0 1 10.06 6.23Q12.22 6.64 14.42 8.21ZM23.5 19.73Q19.49 19.58 15.5 21.44V8.27L15.58 8.21Q17.78 6.64 19.94 6.23A8.19 8.19 0 0 1 23.5 6.35V19.73Z');
