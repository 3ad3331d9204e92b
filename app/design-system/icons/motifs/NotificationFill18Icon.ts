// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const NotificationFill18Icon = createIcon('NotificationFill18Icon', 18, 18, 'M5 5.5A4 4 0 0 1 13 5.5V8.4L14.56 13H15A.5 .5 0 0 1 15 14H11.5A2.5 2.5 0 0 1 6.5 14H3A.5 .5 0 0 1 3 13H3.44L5 8.4V5.5ZM7.5 14A1.5 1.5 0 0 0 10.5 14H7.5Z');
