// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WheelchairFill30Icon = createIcon('WheelchairFill30Icon', 30, 30, 'M14 6.6A3 3 0 0 1 20 6.6A3 3 0 0 1 14 6.6ZM15 6.6A2 2 0 0 1 19 6.6A2 2 0 0 1 15 6.6ZM14.17 15.38L14.84 11.77A1.91 1.91 0 0 0 12.62 9.54L10.61 9.91A3.82 3.82 0 0 0 7.72 12.35L6.84 14.75A7 7 0 0 0 10 28A7 7 0 0 0 16.93 19.98H17.33A1.27 1.27 0 0 1 18.49 20.72L20.95 26H23.6A.6 .6 0 0 0 24.15 25.16L20.51 16.68A1.27 1.27 0 0 0 19.34 15.91H14.8A7 7 0 0 0 14.17 15.38ZM4 21A6 6 0 0 1 8.33 15.24L10.23 20.47A.5 .5 0 0 0 11.17 20.13L9.33 15.04A6 6 0 0 1 16 21A6 6 0 0 1 4 21Z');
