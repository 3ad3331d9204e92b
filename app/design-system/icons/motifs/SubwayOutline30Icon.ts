// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayOutline30Icon = createIcon('SubwayOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM9 10.5A.5 .5 0 0 1 9.5 10H20.5A.5 .5 0 0 1 20.5 11H15.5V21.5A.5 .5 0 0 1 14.5 21.5V11H9.5A.5 .5 0 0 1 9 10.5Z');
