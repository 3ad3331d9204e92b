// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandOutline24Icon = createIcon('ExpandOutline24Icon', 24, 24, 'M14.04 3H20.5A.5 .5 0 0 1 20.85 3.15A.53 .53 0 0 1 20.86 3.15A.5 .5 0 0 1 21 3.5V9.96A.5 .5 0 0 1 20 9.96V4.71L14.05 10.65A.5 .5 0 0 1 13.35 9.95L19.29 4H14.04A.5 .5 0 0 1 14.04 3ZM4 19.29L9.95 13.35A.5 .5 0 0 1 10.65 14.05L4.71 20H9.96A.5 .5 0 0 1 9.96 21H3.5A.5 .5 0 0 1 3 20.5V14.04A.5 .5 0 0 1 4 14.04V19.29Z');
