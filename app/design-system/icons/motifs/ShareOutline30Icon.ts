// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Three linked nodes rather than the phone and arrow of the smaller sizes. Nodes and links share
 * one contour, and circles of radius 2.8 inside 3.8 leave one-unit rings.
 */
export const ShareOutline30Icon = createIcon('ShareOutline30Icon', 30, 30, 'M17.2 7.08A3.8 3.8 0 0 1 24.8 7.08A3.8 3.8 0 0 1 18.2 9.65L12.3 13.51A3.8 3.8 0 0 1 12.3 16.49L18.2 20.35A3.8 3.8 0 0 1 24.8 22.92A3.8 3.8 0 0 1 17.2 22.92A3.8 3.8 0 0 1 17.62 21.17L11.79 17.35A3.8 3.8 0 0 1 5 15A3.8 3.8 0 0 1 11.79 12.65L17.62 8.83A3.8 3.8 0 0 1 17.2 7.08ZM18.2 7.08A2.8 2.8 0 0 1 23.8 7.08A2.8 2.8 0 0 1 18.2 7.08ZM6 15A2.8 2.8 0 0 1 11.6 15A2.8 2.8 0 0 1 6 15ZM19.02 20.94A2.8 2.8 0 0 0 22.98 24.9A2.8 2.8 0 0 0 19.02 20.94Z');
