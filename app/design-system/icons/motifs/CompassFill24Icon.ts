// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a disc of radius 9 around 12,12, traced from a point on its diagonal. Inside are an N, a
 * north pointer and ticks at the other three sides, each starting 1.5 units in from the rim.
 */
export const CompassFill24Icon = createIcon('CompassFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM13.77 8.45L12.37 4.95A.4 .4 0 0 0 11.63 4.95L10.23 8.45A.4 .4 0 0 0 10.6 9H13.4A.4 .4 0 0 0 13.77 8.45ZM10 15.5V11.5A.5 .5 0 0 1 10.9 11.2L13 14V11.5A.5 .5 0 0 1 14 11.5V15.5A.5 .5 0 0 1 13.1 15.8L11 13V15.5A.5 .5 0 0 1 10 15.5ZM4.5 12A.5 .5 0 0 1 5 11.5H6A.5 .5 0 0 1 6 12.5H5A.5 .5 0 0 1 4.5 12ZM18 11.5A.5 .5 0 0 0 18 12.5H19A.5 .5 0 0 0 19 11.5H18ZM11.5 18A.5 .5 0 0 1 12.5 18V19A.5 .5 0 0 1 11.5 19V18Z');
