// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bell cut by a slash. Its right part starts on a line parallel to the slash, about one unit away,
 * which keeps them visibly apart.
 */
export const NotificationMuteFill18Icon = createIcon('NotificationMuteFill18Icon', 18, 18, 'M12.55 3.67A4 4 0 0 0 5 5.5V8.4L3.44 13H3A.5 .5 0 0 0 3 14H4.44L3.11 15.69A.5 .5 0 0 0 3.89 16.31L5.71 14L12.94 4.8L14.89 2.31A.5 .5 0 0 0 14.11 1.69L12.55 3.67ZM13 6.34L6.56 14.54A2.5 2.5 0 0 0 11.5 14H15A.5 .5 0 0 0 15 13H14.56L13 8.4V6.34ZM7.5 14A1.5 1.5 0 0 0 10.5 14H7.5Z');
