// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayFill30Icon = createIcon('SubwayFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9 10.5A.5 .5 0 0 1 9.5 10H20.5A.5 .5 0 0 1 20.5 11H15.5V21.5A.5 .5 0 0 1 14.5 21.5V11H9.5A.5 .5 0 0 1 9 10.5Z');
