// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a three-carriage train, 56 wide. The cars cover x 3 to 19, 22 to 34 and 37 to 53, with
 * gaps of 3; the right one is the left under x = 56 - x.
 */
export const CapacityCarriageFill24Icon = createIcon('CapacityCarriageFill24Icon', 56, 24, [{"type":"path","d":"M11.8 6C10.6 6 10 6.4 9.2 7.1L5.1 10.8C3.7 12 3 13.1 3 14.4C3 16.6 4.7 18 7 18H17.84Q19 18 19 16.84V7.16Q19 6 17.84 6Z","fillRule":"evenodd"},{"type":"path","d":"M22 7.16A1.16 1.16 0 0 1 23.16 6H32.84A1.16 1.16 0 0 1 34 7.16V16.84A1.16 1.16 0 0 1 32.84 18H23.16A1.16 1.16 0 0 1 22 16.84Z","fillRule":"evenodd"},{"type":"path","d":"M44.2 6C45.4 6 46 6.4 46.8 7.1L50.9 10.8C52.3 12 53 13.1 53 14.4C53 16.6 51.3 18 49 18H38.16Q37 18 37 16.84V7.16Q37 6 38.16 6Z","fillRule":"evenodd"}]);
