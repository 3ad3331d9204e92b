// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PasswordFill24Icon = createIcon('PasswordFill24Icon', 24, 24, 'M7 10V7A5 5 0 0 1 17 7V10H18A2 2 0 0 1 20 12V20A2 2 0 0 1 18 22H6A2 2 0 0 1 4 20V12A2 2 0 0 1 6 10H7ZM8 10H16V7A4 4 0 0 0 8 7V10ZM12 13.54A1.5 1.5 0 0 0 11.51 16.46A.5 .5 0 0 0 11.5 16.54V18.29A.5 .5 0 0 0 12.5 18.29V16.54A.5 .5 0 0 0 12.49 16.46A1.5 1.5 0 0 0 12 13.54Z');
