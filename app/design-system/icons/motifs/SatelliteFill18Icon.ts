// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The lower band follows the diamond's bottom edges without touching them, so it reads as a second
 * layer partly hidden beneath the first.
 */
export const SatelliteFill18Icon = createIcon('SatelliteFill18Icon', 18, 18, 'M9.49 2.23A.75 .75 0 0 0 8.51 2.23L3.17 6.91A.75 .75 0 0 0 3.17 8.03L8.51 12.71A.75 .75 0 0 0 9.49 12.71L14.83 8.03A.75 .75 0 0 0 14.83 6.91L9.49 2.23ZM3.35 9.9L9 14.84L14.65 9.9A.5 .5 0 0 1 15.31 10.66L9.66 15.59A1 1 0 0 1 8.34 15.59L2.69 10.66A.5 .5 0 0 1 3.35 9.9Z');
