// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionFill30Icon = createIcon('ChangeDirectionFill30Icon', 30, 30, 'M9.68 4.01A1 1 0 0 1 11.02 4.01L16.48 8.93A1 1 0 0 1 15.14 10.41L11.35 7V25.25A1 1 0 0 1 9.35 25.25V7L5.57 10.41A1 1 0 0 1 4.23 8.93L9.68 4.01ZM20.32 25.99A1 1 0 0 1 18.98 25.99L13.52 21.07A1 1 0 0 1 14.86 19.59L18.65 23V4.75A1 1 0 0 1 20.65 4.75V23L24.43 19.59A1 1 0 0 1 25.77 21.07L20.32 25.99Z');
