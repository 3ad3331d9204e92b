// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed "kr" as one path, with round-ended letters 1 unit thick. The ring's circles
 * (radii 7.5 and 6.5) run the same way, so hollowing it needs even-odd filling.
 */
export const KronerOutline18Icon = createIcon('KronerOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM9.31 8.27L7.79 9.49L9.64 11.46A.5 .5 0 0 1 8.92 12.14L7.01 10.11L6.7 10.36V11.8A.5 .5 0 0 1 5.7 11.8V6.2A.5 .5 0 0 1 6.7 6.2V9.05A.5 .5 0 0 1 6.86 8.96L8.69 7.49A.5 .5 0 0 1 9.31 8.27ZM11.32 11.8V9.56Q11.32 9.1 11.58 8.92Q11.87 8.71 12.43 8.79A.5 .5 0 0 0 12.57 7.81Q11.81 7.7 11.27 7.95A.5 .5 0 0 0 10.32 8.16V11.8A.5 .5 0 0 0 11.32 11.8Z');
