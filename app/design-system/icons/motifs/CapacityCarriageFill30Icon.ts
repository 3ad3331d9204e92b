// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a three-carriage train, 70 wide, with gaps of 3 between cars. The mirror axis is x 35.5,
 * the centre of the middle car, so the left margin is 5 and the right one 4.
 */
export const CapacityCarriageFill30Icon = createIcon('CapacityCarriageFill30Icon', 70, 30, [{"type":"path","d":"M16 8C14.5 8 13.75 8.5 12.75 9.38L7.63 14C5.88 15.5 5 16.88 5 18.5C5 21.25 7.13 23 10 23H23.55Q25 23 25 21.55V9.45Q25 8 23.55 8Z","fillRule":"evenodd"},{"type":"path","d":"M28 9.45A1.45 1.45 0 0 1 29.45 8H41.55A1.45 1.45 0 0 1 43 9.45V21.55A1.45 1.45 0 0 1 41.55 23H29.45A1.45 1.45 0 0 1 28 21.55Z","fillRule":"evenodd"},{"type":"path","d":"M55 8C56.5 8 57.25 8.5 58.25 9.38L63.38 14C65.13 15.5 66 16.88 66 18.5C66 21.25 63.88 23 61 23H47.45Q46 23 46 21.55V9.45Q46 8 47.45 8Z","fillRule":"evenodd"}]);
