// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Head and shoulders stay apart by one unit: the head circle ends at y 12 and the shoulder edge
 * starts at y 13.
 */
export const ProfileFill24Icon = createIcon('ProfileFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 6.19 17.5L6.61 15.14A2.6 2.6 0 0 1 9.17 13H14.83A2.6 2.6 0 0 1 17.39 15.14L17.81 17.5A8 8 0 0 0 12 4ZM12 5.5A3.25 3.25 0 0 0 12 12A3.25 3.25 0 0 0 12 5.5Z');
