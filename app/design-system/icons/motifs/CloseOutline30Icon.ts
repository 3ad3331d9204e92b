// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseOutline30Icon = createIcon('CloseOutline30Icon', 30, 30, 'M15 14.29L6.85 6.15A.5 .5 0 0 0 6.15 6.85L14.29 15L6.15 23.15A.5 .5 0 0 0 6.85 23.85L15 15.71L23.15 23.85A.5 .5 0 0 0 23.85 23.15L15.71 15L23.85 6.85A.5 .5 0 0 0 23.15 6.15L15 14.29Z');
