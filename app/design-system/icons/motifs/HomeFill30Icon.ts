// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws the house silhouette, chimney opening and door as three subpaths. The door spans x 12.5 to
 * 17.5, centred on the canvas at 15.
 */
export const HomeFill30Icon = createIcon('HomeFill30Icon', 30, 30, 'M14.27 3.04A1 1 0 0 1 15.73 3.04L19.5 7.02V4.5A.5 .5 0 0 1 20 4H23.5A.5 .5 0 0 1 24 4.5V11.76L27.4 15.34A.39 .39 0 0 1 27.11 16H24V25A1 1 0 0 1 23 26H7A1 1 0 0 1 6 25V16H2.89A.39 .39 0 0 1 2.6 15.34L14.27 3.04ZM23 10.71L20.5 8.08V5H23V10.71ZM13 17A.5 .5 0 0 0 12.5 17.5V25H17.5V17.5A.5 .5 0 0 0 17 17H13Z');
