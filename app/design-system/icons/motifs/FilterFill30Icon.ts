// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const FilterFill30Icon = createIcon('FilterFill30Icon', 30, 30, 'M7.99 8.1H4.5A.5 .5 0 0 1 4.5 7.1H7.85A2.75 2.75 0 0 1 13.35 7.1H25.5A.5 .5 0 0 1 25.5 8.1H13.21A2.75 2.75 0 0 1 7.99 8.1ZM16.7 15.5H4.5A.5 .5 0 0 1 4.5 14.5H16.7A2.75 2.75 0 0 1 22.1 14.5H25.5A.5 .5 0 0 1 25.5 15.5H22.1A2.75 2.75 0 0 1 16.7 15.5ZM10.49 22.9H4.5A.5 .5 0 0 1 4.5 21.9H10.63A2.75 2.75 0 0 1 15.85 21.9H25.5A.5 .5 0 0 1 25.5 22.9H15.99A2.75 2.75 0 0 1 10.49 22.9Z');
