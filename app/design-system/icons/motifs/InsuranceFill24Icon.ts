// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a shield from x 3.5 to 20.5 with its point at y 22, plus a 1-unit tick with round tips as
 * the second subpath.
 */
export const InsuranceFill24Icon = createIcon('InsuranceFill24Icon', 24, 24, 'M19.4 3.3C15.82 3.45 14.98 3.2 12 2C9.02 3.2 8.18 3.45 4.6 3.3Q4.09 3.25 3.82 3.49Q3.5 3.75 3.5 4.4V11.5C3.5 16.75 8.18 20.42 12 22C15.82 20.42 20.5 16.75 20.5 11.5V4.4Q20.5 3.75 20.18 3.49Q19.91 3.25 19.4 3.3ZM8.85 10.65L11.5 13.29L16.15 8.65A.5 .5 0 0 1 16.85 9.35L11.5 14.71L8.15 11.35A.5 .5 0 0 1 8.85 10.65Z');
