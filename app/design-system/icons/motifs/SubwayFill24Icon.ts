// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayFill24Icon = createIcon('SubwayFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM8 9.5A.5 .5 0 0 1 8.5 9H15.5A.5 .5 0 0 1 15.5 10H12.5V16.5A.5 .5 0 0 1 11.5 16.5V10H8.5A.5 .5 0 0 1 8 9.5Z');
