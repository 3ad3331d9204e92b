// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleOutline24Icon = createIcon('DeleteCircleOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM9.63 8.93L12 11.29L14.37 8.93A.5 .5 0 0 1 15.07 9.63L12.71 12L15.07 14.37A.5 .5 0 0 1 14.37 15.07L12 12.71L9.63 15.07A.5 .5 0 0 1 8.93 14.37L11.29 12L8.93 9.63A.5 .5 0 0 1 9.63 8.93Z');
