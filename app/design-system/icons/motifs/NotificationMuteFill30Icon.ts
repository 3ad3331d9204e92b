// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid bell in two parts, the left merged with the slash. Moving either diagonal changes the gap
 * of about one unit between them.
 */
export const NotificationMuteFill30Icon = createIcon('NotificationMuteFill30Icon', 30, 30, 'M20.88 7.8A6 6 0 0 0 9 9V13.4L5.95 22H5.5A.5 .5 0 0 0 5.5 23H8.59L5.61 26.69A.5 .5 0 0 0 6.39 27.31L9.88 23L21 9.24L25.39 3.81A.5 .5 0 0 0 24.61 3.19L20.88 7.8ZM21 10.83L11 23.2A4 4 0 0 0 19 23H24.5A.5 .5 0 0 0 24.5 22H24.05L21 13.4V10.83ZM12 23A3 3 0 0 0 18 23H12Z');
