// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a rounded square with a notched f. The outline runs into the letter and back out at y
 * 20.41, so no fill rule affects it.
 */
export const Facebook24Icon = createIcon('Facebook24Icon', 24, 24, 'M4.36 3.41A.93 .93 0 0 0 3.43 4.35V19.48A.93 .93 0 0 0 4.36 20.41H12.51V13.83H10.28V11.25H12.51V9.33C12.51 7.2 13.87 5.97 15.93 5.97C16.8 5.97 17.47 6.03 17.79 6.08V8.37H16.4C15.47 8.37 15.15 8.8 15.15 9.6V11.25H17.69L17.36 13.83H15.15V20.41H19.49A.93 .93 0 0 0 20.43 19.48V4.35A.93 .93 0 0 0 19.49 3.41H4.36Z');
