// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ShareFill24Icon = createIcon('ShareFill24Icon', 24, 24, 'M14.65 3.58A3.04 3.04 0 0 0 14.06 7.05L9.39 10.08A3.04 3.04 0 0 0 4 12A3.04 3.04 0 0 0 9.39 13.92L14.06 16.95A3.04 3.04 0 0 0 16.8 21.31A3.04 3.04 0 0 0 16.8 15.23A3.04 3.04 0 0 0 14.65 16.12C14.65 16.12 14.64 16.13 14.64 16.13L9.89 13.05A3.04 3.04 0 0 0 9.89 10.95L14.64 7.87C14.64 7.87 14.65 7.88 14.65 7.88A3.04 3.04 0 0 0 19.84 5.73A3.04 3.04 0 0 0 14.65 3.58Z');
