// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PasswordOutline24Icon = createIcon('PasswordOutline24Icon', 24, 24, 'M7 10V7A5 5 0 0 1 17 7V10H18A2 2 0 0 1 20 12V20A2 2 0 0 1 18 22H6A2 2 0 0 1 4 20V12A2 2 0 0 1 6 10H7ZM8 10V7A4 4 0 0 1 16 7V10H8ZM18.71 11.29A1 1 0 0 0 18 11H6A1 1 0 0 0 5 12V20A1 1 0 0 0 6 21H18A1 1 0 0 0 19 20V12A1 1 0 0 0 18.71 11.29ZM12 13.54A1.5 1.5 0 0 0 11.51 16.46A.5 .5 0 0 0 11.5 16.54V18.29A.5 .5 0 0 0 12.5 18.29V16.54A.5 .5 0 0 0 12.49 16.46A1.5 1.5 0 0 0 12 13.54ZM12 14.54A.5 .5 0 0 0 12 15.54A.5 .5 0 0 0 12 14.54Z');
