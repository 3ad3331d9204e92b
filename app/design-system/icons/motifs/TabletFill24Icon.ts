// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TabletFill24Icon = createIcon('TabletFill24Icon', 24, 24, 'M5 4.5A1.5 1.5 0 0 1 6.5 3H17.5A1.5 1.5 0 0 1 19 4.5V19.5A1.5 1.5 0 0 1 17.5 21H6.5A1.5 1.5 0 0 1 5 19.5V4.5ZM17.74 4.62H6.26V17.4H17.74V4.62ZM11.3 19.2A.7 .7 0 0 1 12.7 19.2A.7 .7 0 0 1 11.3 19.2Z');
