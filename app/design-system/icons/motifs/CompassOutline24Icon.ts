// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a compass ring one unit thick, between radii 9 and 8. The pointer is hollowed by a smaller
 * triangle whose base is at y 8.5 against 9.5 outside; it winds like the outer one, so it depends
 * on an even-odd fill.
 */
export const CompassOutline24Icon = createIcon('CompassOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM12.47 4.82L13.97 8.82A.5 .5 0 0 1 13.5 9.5H10.5A.5 .5 0 0 1 10.03 8.82L11.53 4.82A.5 .5 0 0 1 12.47 4.82ZM12 6.4L12.77 8.5H11.23L12 6.4ZM10 11.5V15.5A.5 .5 0 0 0 11 15.5V13L13.1 15.8A.5 .5 0 0 0 14 15.5V11.5A.5 .5 0 0 0 13 11.5V14L10.9 11.2A.5 .5 0 0 0 10 11.5ZM5 11.5A.5 .5 0 0 0 5 12.5H6A.5 .5 0 0 0 6 11.5H5ZM17.5 12A.5 .5 0 0 1 18 11.5H19A.5 .5 0 0 1 19 12.5H18A.5 .5 0 0 1 17.5 12ZM12 17.5A.5 .5 0 0 0 11.5 18V19A.5 .5 0 0 0 12.5 19V18A.5 .5 0 0 0 12 17.5Z');
