// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseFill18Icon = createIcon('CloseFill18Icon', 18, 18, 'M8.95 10.02L5.53 13.44A.75 .75 0 0 1 4.47 12.38L7.89 8.95L4.47 5.53A.75 .75 0 0 1 5.53 4.47L8.95 7.89L12.38 4.47A.75 .75 0 0 1 13.44 5.53L10.02 8.95L13.44 12.38A.75 .75 0 0 1 12.38 13.44L8.95 10.02Z');
