// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseOutline18Icon = createIcon('CloseOutline18Icon', 18, 18, 'M9.66 8.95L13.26 12.56A.5 .5 0 0 1 12.56 13.26L8.95 9.66L5.35 13.26A.5 .5 0 0 1 4.65 12.56L8.25 8.95L4.65 5.35A.5 .5 0 0 1 5.35 4.65L8.95 8.25L12.56 4.65A.5 .5 0 0 1 13.26 5.35L9.66 8.95Z');
