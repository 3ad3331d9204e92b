// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A smiling face drawn purely in lines: a ring of radii 7.5 and 6.5, two arched eyes mirrored
 * about x 9, and a half-disc mouth hollowed below y 10.
 */
export const SmileOutline18Icon = createIcon('SmileOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM4.8 5.79A1.6 1.6 0 0 1 7.7 5.79A.5 .5 0 0 1 6.8 6.21A.6 .6 0 0 0 5.7 6.21A.5 .5 0 0 1 4.8 5.79ZM13.2 5.79A1.6 1.6 0 0 0 10.3 5.79A.5 .5 0 0 0 11.2 6.21A.6 .6 0 0 1 12.3 6.21A.5 .5 0 0 0 13.2 5.79ZM13.25 9.5A.5 .5 0 0 0 12.75 9H5.25A.5 .5 0 0 0 4.75 9.5A4.25 4.25 0 0 0 13.25 9.5ZM5.79 10A3.21 3.21 0 0 0 5.98 10.7A3.25 3.25 0 0 0 12.21 10H5.79Z');
