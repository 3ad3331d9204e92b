// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseOutline24Icon = createIcon('CloseOutline24Icon', 24, 24, 'M11.94 11.23L6.35 5.65A.5 .5 0 0 0 5.65 6.35L11.23 11.94L5.65 17.52A.5 .5 0 0 0 6.35 18.22L11.94 12.64L17.52 18.22A.5 .5 0 0 0 18.22 17.52L12.64 11.94L18.22 6.35A.5 .5 0 0 0 17.52 5.65L11.94 11.23Z');
