// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ShareFill18Icon = createIcon('ShareFill18Icon', 18, 18, 'M12.9 1.58A2.47 2.47 0 0 0 10.63 5.03L6.86 7.41A2.47 2.47 0 0 0 2.5 9A2.47 2.47 0 0 0 6.86 10.59L10.63 12.97A2.47 2.47 0 0 0 12.9 16.42A2.47 2.47 0 0 0 12.9 11.48A2.47 2.47 0 0 0 11.21 12.15L7.34 9.71A2.47 2.47 0 0 0 7.34 8.29L11.21 5.85A2.47 2.47 0 0 0 15.37 4.05A2.47 2.47 0 0 0 12.9 1.58Z');
