// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Keeps ring and letter P in separate even-odd paths, so the ring's contours do not affect how the
 * letter and its bowl fill.
 */
export const ParkingOutline30Icon = createIcon('ParkingOutline30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4Z","fillRule":"evenodd"},{"type":"path","d":"M11.5 16V21.5A.5 .5 0 0 0 12.5 21.5V16.5H16A4 4 0 0 0 16 8.5H11.5V16ZM12.5 15.5H16A3 3 0 0 0 16 9.5H12.5V15.5Z","fillRule":"evenodd"}]);
