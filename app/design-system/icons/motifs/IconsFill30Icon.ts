// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two four-pointed sparkles. The small one is about 10.8 units wide and the large one 18.6,
 * placed diagonally so they do not touch.
 */
export const IconsFill30Icon = createIcon('IconsFill30Icon', 30, 30, 'M26 8.48C22.55 7.53 21.58 6.59 20.61 3.25C19.64 6.59 18.67 7.53 15.22 8.48C18.67 9.42 19.64 10.36 20.61 13.7C21.58 10.36 22.55 9.42 26 8.48ZM20.12 17.98C14.16 16.35 12.49 14.73 10.81 8.95C9.13 14.73 7.46 16.35 1.5 17.98C7.46 19.6 9.13 21.22 10.81 27C12.49 21.22 14.16 19.6 20.12 17.98Z');
