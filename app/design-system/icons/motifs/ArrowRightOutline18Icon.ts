// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ArrowRightOutline18Icon = createIcon('ArrowRightOutline18Icon', 18, 18, 'M14.85 8.65L15.21 9L14.85 9.35L11.35 12.85A.5 .5 0 0 1 10.65 12.15L13.29 9.5H3.5A.5 .5 0 0 1 3.5 8.5H13.29L10.65 5.85A.5 .5 0 0 1 11.35 5.15L14.85 8.65Z');
