// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WorkFill24Icon = createIcon('WorkFill24Icon', 24, 24, 'M8.5 4.5A1.5 1.5 0 0 1 10 3H14A1.5 1.5 0 0 1 15.5 4.5V6H19.5A1.5 1.5 0 0 1 21 7.5V10.31Q17.24 12.55 13.5 12.93V12.5A.5 .5 0 0 0 13 12H11A.5 .5 0 0 0 10.5 12.5V12.93Q6.76 12.55 3 10.31V7.5A1.5 1.5 0 0 1 4.5 6H8.5V4.5ZM9.5 6H14.5V4.5A.5 .5 0 0 0 14 4H10A.5 .5 0 0 0 9.5 4.5V6ZM3 11.47Q6.74 13.58 10.5 13.93V14.5A.5 .5 0 0 0 11 15H13A.5 .5 0 0 0 13.5 14.5V13.93Q17.26 13.58 21 11.47V17.5A1.5 1.5 0 0 1 19.5 19H4.5A1.5 1.5 0 0 1 3 17.5V11.47Z');
