// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body's notch spans y 13.5 to 16.5 around a shaft at 14.5 to 15.5, so moving the arrow
 * vertically means moving the notch by the same amount.
 */
export const ShareFill30Icon = createIcon('ShareFill30Icon', 30, 30, 'M4 4.75A1.75 1.75 0 0 1 5.75 3H15.25A1.75 1.75 0 0 1 17 4.75V13.5H10.5A1.5 1.5 0 0 0 10.5 16.5H17V23.5H4V4.75ZM9 5A.5 .5 0 0 0 9 6H12A.5 .5 0 0 0 12 5H9ZM13.5 5.5A.5 .5 0 0 1 14.5 5.5A.5 .5 0 0 1 13.5 5.5ZM21.87 10.17L25.87 14.67A.5 .5 0 0 1 25.87 15.33L21.87 19.83A.5 .5 0 0 1 21.13 19.17L24.39 15.5H10.5A.5 .5 0 0 1 10.5 14.5H24.39L21.13 10.83A.5 .5 0 0 1 21.87 10.17ZM4 25.25V24.5H17V25.25A1.75 1.75 0 0 1 15.25 27H5.75A1.75 1.75 0 0 1 4 25.25Z');
