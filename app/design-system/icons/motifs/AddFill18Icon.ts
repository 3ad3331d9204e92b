// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const AddFill18Icon = createIcon('AddFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 5.5A.5 .5 0 0 1 9.5 6V8.5H12A.5 .5 0 0 1 12 9.5H9.5V12A.5 .5 0 0 1 8.5 12V9.5H6A.5 .5 0 0 1 6 8.5H8.5V6A.5 .5 0 0 1 9 5.5Z');
