// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bell outline on a 30 grid: dome radii 6 and 5, clapper 4 and 3, with the rim between y=22 and
 * 23.
 */
export const NotificationOutline30Icon = createIcon('NotificationOutline30Icon', 30, 30, 'M15 3A6 6 0 0 0 9 9V13.4L5.95 22H5.5A.5 .5 0 0 0 5.5 23H11A4 4 0 0 0 19 23H24.5A.5 .5 0 0 0 24.5 22H24.05L21 13.4V9A6 6 0 0 0 15 3ZM18 23H12A3 3 0 0 0 18 23ZM20 13.57L22.98 22H7.02L10 13.57V9A5 5 0 0 1 20 9V13.57Z');
