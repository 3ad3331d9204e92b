// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionOutline24Icon = createIcon('ChangeDirectionOutline24Icon', 24, 24, 'M8.19 3.05A.5 .5 0 0 1 8.91 3.05L12.96 7.18A.5 .5 0 0 1 12.24 7.88L9.05 4.62V20.6A.5 .5 0 0 1 8.05 20.6V4.62L4.86 7.88A.5 .5 0 0 1 4.14 7.18L8.19 3.05ZM15.81 20.95A.56 .56 0 0 1 15.8 20.96A.5 .5 0 0 1 15.09 20.95L11.04 16.82A.5 .5 0 0 1 11.76 16.12L14.95 19.38V3.4A.5 .5 0 0 1 15.95 3.4V19.38L19.14 16.12A.5 .5 0 0 1 19.86 16.82L15.81 20.95Z');
