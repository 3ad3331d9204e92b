// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PasswordFill30Icon = createIcon('PasswordFill30Icon', 30, 30, 'M9 12.5V9A6 6 0 0 1 21 9V12.5H22A2.5 2.5 0 0 1 24.5 15V24.5A2.5 2.5 0 0 1 22 27H8A2.5 2.5 0 0 1 5.5 24.5V15A2.5 2.5 0 0 1 8 12.5H9ZM10 12.5H20V9A5 5 0 0 0 10 9V12.5ZM15 16.59A2 2 0 0 0 14.5 20.53A.5 .5 0 0 0 14.5 20.59V22.34A.5 .5 0 0 0 15.5 22.34V20.59A.5 .5 0 0 0 15.5 20.53A2 2 0 0 0 15 16.59Z');
