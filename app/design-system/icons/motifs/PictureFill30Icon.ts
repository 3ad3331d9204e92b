// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Only the sky is cut away, so the hills stay joined to the frame below. The sun's lowest point, y
 * 13, must stay above the hill edge to remain separate.
 */
export const PictureFill30Icon = createIcon('PictureFill30Icon', 30, 30, 'M4.51 4.51A1.75 1.75 0 0 0 4 5.75V24.25A1.75 1.75 0 0 0 5.75 26H24.25A1.75 1.75 0 0 0 26 24.25V5.75A1.75 1.75 0 0 0 24.25 4H5.75A1.75 1.75 0 0 0 4.51 4.51ZM21.3 12.59L25 16.29V5.75A.75 .75 0 0 0 24.25 5H5.75A.75 .75 0 0 0 5 5.75V19.29L8.7 15.59A1.13 1.13 0 0 1 10.3 15.59L13.5 18.79L19.7 12.59A1.13 1.13 0 0 1 21.3 12.59ZM12 7A3 3 0 0 0 12 13A3 3 0 0 0 12 7Z');
