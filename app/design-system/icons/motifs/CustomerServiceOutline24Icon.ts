// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a headset with a band between radii 6 and 5. Separate subpaths open both ear cups and the
 * microphone box, leaving one-unit walls; the left cup, for instance, spans x 4 to 8 and opens
 * from 5 to 7.
 */
export const CustomerServiceOutline24Icon = createIcon('CustomerServiceOutline24Icon', 24, 24, 'M18 9A6 6 0 0 0 6 9A2 2 0 0 0 4 11V13A2 2 0 0 0 6 15H7.5A.5 .5 0 0 0 8 14.5V9.5A.5 .5 0 0 0 7.5 9H7A5 5 0 0 1 17 9H16.5A.5 .5 0 0 0 16 9.5V14.5A.5 .5 0 0 0 16.5 15H17V16.79L14.79 19H14V18.5A.5 .5 0 0 0 13.5 18H11.5A.5 .5 0 0 0 11 18.5V20.5A.5 .5 0 0 0 11.5 21H13.5A.5 .5 0 0 0 14 20.5V20H15A.5 .5 0 0 0 15.35 19.85L17.85 17.35A.5 .5 0 0 0 18 17V15A2 2 0 0 0 20 13V11A2 2 0 0 0 18 9ZM5 11V13A1 1 0 0 0 6 14H7V10H6A1 1 0 0 0 5 11ZM19 13V11A1 1 0 0 0 18 10H17V14H18A1 1 0 0 0 19 13ZM12 19V20H13V19H12Z');
