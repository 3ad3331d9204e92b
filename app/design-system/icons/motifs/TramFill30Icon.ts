// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Side window, door and front window are holes in one body; the door goes down to y 21, four units
 * below the windows.
 */
export const TramFill30Icon = createIcon('TramFill30Icon', 30, 30, 'M13.93 7H3A1 1 0 0 0 2 8V21A1 1 0 0 0 3 22H24.8A3.2 3.2 0 0 0 27.89 17.97L25.45 8.85A2.5 2.5 0 0 0 23.03 7H15.23L12.71 4H14.39A.5 .5 0 0 0 14.39 3H8.89A.5 .5 0 0 0 8.89 4H11.41L13.93 7ZM3 11H11V17H3V11ZM17.5 11H12.5V21H17.5V11ZM24.99 11H20.5A1.5 1.5 0 0 0 19 12.5V17H26.6L24.99 11ZM2.5 23A.5 .5 0 0 0 2.5 24H23.5A.5 .5 0 0 0 23.5 23H2.5Z');
