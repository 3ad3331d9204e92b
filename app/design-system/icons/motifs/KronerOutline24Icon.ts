// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed "kr" as one path, with round-ended letters 1 unit thick. The ring's circles
 * (radii 9 and 8) run the same way, so hollowing it needs even-odd filling.
 */
export const KronerOutline24Icon = createIcon('KronerOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM9.1 12.32V8.6A.5 .5 0 0 0 8.1 8.6V15.4A.5 .5 0 0 0 9.1 15.4V13.6L9.59 13.21L11.98 15.74A.5 .5 0 0 0 12.7 15.06L10.37 12.58L12.31 11.03A.5 .5 0 0 0 11.69 10.25L9.45 12.04A.5 .5 0 0 0 9.2 12.24L9.1 12.32ZM14.71 15.4V12.68Q14.71 12.07 15.07 11.81Q15.46 11.54 16.18 11.64A.5 .5 0 0 0 16.32 10.66Q15.36 10.52 14.7 10.87A.5 .5 0 0 0 13.71 10.98V15.4A.5 .5 0 0 0 14.71 15.4Z');
