// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined bed with two Z shapes above it. Separate holes hollow the mattress, the head and the
 * base; the head is its own subpath and just touches the base at y 13.
 */
export const SleepOutline18Icon = createIcon('SleepOutline18Icon', 18, 18, 'M8 1.5H11A.5 .5 0 0 1 11.35 2.35L9.21 4.5H11A.5 .5 0 0 1 11 5.5H8A.5 .5 0 0 1 7.65 4.65L9.79 2.5H8A.5 .5 0 0 1 8 1.5ZM5.5 5H3.5A.5 .5 0 0 0 3.5 6H4.29L3.15 7.15A.5 .5 0 0 0 3.5 8H5.5A.5 .5 0 0 0 5.5 7H4.71L5.85 5.85A.5 .5 0 0 0 5.5 5ZM7 8.5A.5 .5 0 0 1 7.5 8H12.7A3.3 3.3 0 0 1 16 11.3V13H16.5A.5 .5 0 0 1 17 13.5V15.5A.5 .5 0 0 1 16.5 16H1.5A.5 .5 0 0 1 1 15.5V9.5A.5 .5 0 0 1 2 9.5V13H7V8.5ZM4.5 13A2 2 0 0 1 4.5 9A2 2 0 0 1 4.5 13ZM8 9V12.5H15V11.3A2.3 2.3 0 0 0 12.7 9H8ZM4.5 10A1 1 0 0 0 4.5 12A1 1 0 0 0 4.5 10ZM2 14V15H16V14H2Z');
