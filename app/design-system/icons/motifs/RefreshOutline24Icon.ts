// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RefreshOutline24Icon = createIcon('RefreshOutline24Icon', 24, 24, 'M18.62 3.4L18.28 5.95A.5 .5 0 0 1 17.78 6.38H14.72A.5 .5 0 0 1 14.72 5.38H16.39A7.88 7.88 0 0 0 14.11 4.36A8 8 0 0 0 7.14 18.43A8 8 0 0 0 20 12A.5 .5 0 0 1 21 12A9 9 0 0 1 3.87 15.92A9 9 0 0 1 17.41 4.88L17.62 3.26A.5 .5 0 0 1 18.62 3.4Z');
