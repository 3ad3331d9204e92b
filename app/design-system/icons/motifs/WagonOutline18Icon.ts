// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Every opening is bounded by one-unit lines: the roof strip ends at y 6, windows start at 7, the
 * lower panel at 10.5.
 */
export const WagonOutline18Icon = createIcon('WagonOutline18Icon', 18, 18, 'M9.71 4L7.35 1.65A.5 .5 0 0 0 6.65 2.35L8.29 4H2A1 1 0 0 0 1 5V12A1 1 0 0 0 2 13H16A1 1 0 0 0 17 12V5A1 1 0 0 0 16 4H9.71ZM2 6V5H16V6H2ZM2 7V9.5H6V7H2ZM11 7H7V9.5H11V7ZM16 9.5V7H12V9.5H16ZM2 10.5V12H16V10.5H2ZM3 14A.5 .5 0 0 0 3 15H15A.5 .5 0 0 0 15 14H3Z');
