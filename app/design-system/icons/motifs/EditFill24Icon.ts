// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const EditFill24Icon = createIcon('EditFill24Icon', 24, 24, 'M16.63 3.33A1 1 0 0 1 18.04 3.33L20.67 5.96A1 1 0 0 1 20.67 7.37L19.11 8.93A.5 .5 0 0 0 18.97 8.68L15.32 5.03A.5 .5 0 0 0 15.07 4.89L16.63 3.33ZM18.27 9.38A.5 .5 0 0 0 18.52 9.52L8.81 19.23A.5 .5 0 0 0 8.72 19.1L4.9 15.28A.5 .5 0 0 0 4.77 15.19L14.48 5.48A.5 .5 0 0 0 14.62 5.73L18.27 9.38ZM4.1 15.87L3.19 20.09A.6 .6 0 0 0 3.91 20.81L8.13 19.9A.5 .5 0 0 1 8.01 19.81L4.19 15.99A.5 .5 0 0 1 4.1 15.87Z');
