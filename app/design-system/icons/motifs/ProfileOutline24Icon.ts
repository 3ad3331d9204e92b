// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body opening starts at y 14, one unit below the shoulder edge, and closes along the ring's
 * inner circle of radius 8. That shared arc leaves no extra line at the bottom.
 */
export const ProfileOutline24Icon = createIcon('ProfileOutline24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 6.19 17.5L6.61 15.14A2.6 2.6 0 0 1 9.17 13H14.83A2.6 2.6 0 0 1 17.39 15.14L17.81 17.5A8 8 0 0 0 12 4ZM8.75 8.75A3.25 3.25 0 0 1 15.25 8.75A3.25 3.25 0 0 1 8.75 8.75ZM9.91 9.58A2.25 2.25 0 0 1 14.09 7.92A2.25 2.25 0 0 1 9.91 9.58ZM12 20A8 8 0 0 1 7.06 18.29L7.6 15.32A1.6 1.6 0 0 1 9.17 14H14.83A1.6 1.6 0 0 1 16.4 15.32L16.94 18.29A8 8 0 0 1 12 20Z');
