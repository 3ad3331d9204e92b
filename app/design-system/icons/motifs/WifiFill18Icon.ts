// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WifiFill18Icon = createIcon('WifiFill18Icon', 18, 18, 'M5.01 3.52A10.75 10.75 0 0 0 1.8 5.52A.75 .75 0 0 0 2.8 6.63A9.25 9.25 0 0 1 15.2 6.63A.75 .75 0 0 0 16.2 5.52A10.75 10.75 0 0 0 5.01 3.52ZM3.81 7.75A7.75 7.75 0 0 1 14.19 7.75A.75 .75 0 0 1 13.19 8.86A6.25 6.25 0 0 0 4.81 8.86A.75 .75 0 0 1 3.81 7.75ZM5.82 9.97A4.75 4.75 0 0 1 12.18 9.97A.75 .75 0 0 1 11.18 11.09A3.25 3.25 0 0 0 6.82 11.09A.75 .75 0 0 1 5.82 9.97ZM9 12A1.5 1.5 0 0 0 9 15A1.5 1.5 0 0 0 9 12Z');
