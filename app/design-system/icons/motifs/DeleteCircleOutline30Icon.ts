// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a cross within a ring from radius 12 to 11. Both circles wind the same way, so without an
 * even-odd fill the space around the cross would fill too.
 */
export const DeleteCircleOutline30Icon = createIcon('DeleteCircleOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM10.85 10.15L15 14.29L19.15 10.15A.5 .5 0 0 1 19.85 10.85L15.71 15L19.85 19.15A.5 .5 0 0 1 19.15 19.85L15 15.71L10.85 19.85A.5 .5 0 0 1 10.15 19.15L14.29 15L10.15 10.85A.5 .5 0 0 1 10.85 10.15Z');
