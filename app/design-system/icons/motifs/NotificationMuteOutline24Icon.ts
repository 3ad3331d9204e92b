// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two even-odd paths share the bell outline: one holds the left side and slash, the other the
 * right wall at x=16 to 17, the rim and the clapper. Their facing diagonals stay about one unit
 * apart.
 */
export const NotificationMuteOutline24Icon = createIcon('NotificationMuteOutline24Icon', 24, 24, [{"type":"path","d":"M12 2.5A5 5 0 0 1 16.5 5.31L18.61 2.69A.5 .5 0 0 1 19.39 3.31L16.88 6.42L16 7.52L8.36 17L7.56 18L4.89 21.31A.5 .5 0 0 1 4.11 20.69L6.27 18H4.5A.5 .5 0 0 1 4.5 17H4.94L7 10.9V7.5A5 5 0 0 1 12 2.5ZM7.08 17H5.99L8 11.06V7.5A4 4 0 0 1 15.72 6.03A4.11 4.11 0 0 1 15.78 6.2L7.08 17Z","fillRule":"evenodd"},{"type":"path","d":"M8.52 18.4A3.5 3.5 0 0 0 15.5 18H19.5A.5 .5 0 0 0 19.5 17H19.06L17 10.9V7.87L16 9.12V11.06L18.01 17H9.65L8.52 18.4ZM12 20.5A2.5 2.5 0 0 1 9.5 18H14.5A2.5 2.5 0 0 1 12 20.5Z","fillRule":"evenodd"}]);
