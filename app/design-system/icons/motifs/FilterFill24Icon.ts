// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const FilterFill24Icon = createIcon('FilterFill24Icon', 24, 24, 'M6.32 6.58H3.5A.5 .5 0 0 1 3.5 5.58H6.15A2.25 2.25 0 0 1 10.65 5.58H20.5A.5 .5 0 0 1 20.5 6.58H10.48A2.25 2.25 0 0 1 6.32 6.58ZM13.41 12.5H3.5A.5 .5 0 0 1 3.5 11.5H13.41A2.25 2.25 0 0 1 17.79 11.5H20.5A.5 .5 0 0 1 20.5 12.5H17.79A2.25 2.25 0 0 1 13.41 12.5ZM8.31 18.42H3.5A.5 .5 0 0 1 3.5 17.42H8.49A2.25 2.25 0 0 1 12.63 17.42H20.5A.5 .5 0 0 1 20.5 18.42H12.81A2.25 2.25 0 0 1 8.31 18.42Z');
