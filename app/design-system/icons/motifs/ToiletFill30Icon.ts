// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Both letters keep a 2.6 stroke: radius 5.2 less 2.6 for the C, and 2.1 to 4.7 for the W's first
 * arm.
 */
export const ToiletFill30Icon = createIcon('ToiletFill30Icon', 30, 30, 'M23.74 17.6A2.6 2.6 0 0 0 25.82 16.56L27.9 18.12A5.2 5.2 0 0 1 18.54 15A5.2 5.2 0 0 1 27.9 11.88L25.82 13.44A2.6 2.6 0 0 0 21.14 15A2.6 2.6 0 0 0 23.74 17.6ZM2.1 9.85H4.7L6.65 16.04L8.61 9.85H11.21L13.16 16.04L15.12 9.85H17.72L14.46 20.15H11.86L9.91 13.96L7.95 20.15H5.35L2.1 9.85Z', false);
