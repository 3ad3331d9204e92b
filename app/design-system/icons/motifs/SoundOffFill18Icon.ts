// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOffFill18Icon = createIcon('SoundOffFill18Icon', 18, 18, 'M1.5 7.35A.75 .75 0 0 1 2.25 6.6H4.8L8.1 4.14A.75 .75 0 0 1 9.3 4.74V13.26A.75 .75 0 0 1 8.1 13.86L4.8 11.4H2.25A.75 .75 0 0 1 1.5 10.65V7.35ZM13.76 9.64L11.83 11.15A.5 .5 0 0 1 11.21 10.37L12.95 9L11.21 7.63A.5 .5 0 0 1 11.83 6.85L13.76 8.36L15.69 6.85A.5 .5 0 0 1 16.31 7.63L14.57 9L16.31 10.37A.5 .5 0 0 1 15.69 11.15L13.76 9.64Z');
