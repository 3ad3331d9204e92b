// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const AddFill30Icon = createIcon('AddFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 9A.5 .5 0 0 1 15.5 9.5V14.5H20.5A.5 .5 0 0 1 20.5 15.5H15.5V20.5A.5 .5 0 0 1 14.5 20.5V15.5H9.5A.5 .5 0 0 1 9.5 14.5H14.5V9.5A.5 .5 0 0 1 15 9Z');
