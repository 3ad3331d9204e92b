// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PasswordFill18Icon = createIcon('PasswordFill18Icon', 18, 18, 'M5.25 7.5V5.25A3.75 3.75 0 0 1 12.75 5.25V7.5H13.5A1.5 1.5 0 0 1 15 9V15A1.5 1.5 0 0 1 13.5 16.5H4.5A1.5 1.5 0 0 1 3 15V9A1.5 1.5 0 0 1 4.5 7.5H5.25ZM6.25 7.5H11.75V5.25A2.75 2.75 0 0 0 6.25 5.25V7.5ZM8.12 10.4A1.25 1.25 0 0 0 8.51 12.43A.5 .5 0 0 0 8.5 12.53V14.28A.5 .5 0 0 0 9.5 14.28V12.53A.5 .5 0 0 0 9.49 12.43A1.25 1.25 0 0 0 9 10.03A1.25 1.25 0 0 0 8.12 10.4Z');
