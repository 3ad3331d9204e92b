// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WheelchairFill24Icon = createIcon('WheelchairFill24Icon', 24, 24, 'M12 5.6A2 2 0 0 1 16 5.6A2 2 0 0 1 12 5.6ZM13 5.6A1 1 0 0 1 15 5.6A1 1 0 0 1 13 5.6ZM11.78 12.08L12.3 9.25A1.5 1.5 0 0 0 10.55 7.5L8.98 7.79A3 3 0 0 0 6.71 9.7L6.02 11.59A5.5 5.5 0 0 0 8.5 22A5.5 5.5 0 0 0 13.94 15.7H14.29A1 1 0 0 1 15.18 16.24L17.1 20H18.97A.6 .6 0 0 0 19.52 19.15L16.77 13.09A1 1 0 0 0 15.86 12.5H12.27A5.5 5.5 0 0 0 11.78 12.08ZM5.32 13.32A4.5 4.5 0 0 1 6.69 12.38L8.65 16.23A.5 .5 0 0 0 9.55 15.77L7.66 12.08A4.5 4.5 0 0 1 13 16.5A4.5 4.5 0 0 1 4 16.5A4.5 4.5 0 0 1 5.32 13.32Z');
