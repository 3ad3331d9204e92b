// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const NotificationFill30Icon = createIcon('NotificationFill30Icon', 30, 30, 'M9 9A6 6 0 0 1 21 9V13.4L24.05 22H24.5A.5 .5 0 0 1 24.5 23H19A4 4 0 0 1 11 23H5.5A.5 .5 0 0 1 5.5 22H5.95L9 13.4V9ZM12 23A3 3 0 0 0 18 23H12Z');
