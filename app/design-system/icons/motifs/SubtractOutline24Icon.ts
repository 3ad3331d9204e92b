// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubtractOutline24Icon = createIcon('SubtractOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM8 11.5A.5 .5 0 0 0 8 12.5H16A.5 .5 0 0 0 16 11.5H8Z');
