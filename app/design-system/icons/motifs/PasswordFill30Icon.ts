// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid padlock on a 30 grid. Shackle radii 7.5, 6.5, 5 and 4 give two one-unit bands, but the gap
 * between them is 1.5 units.
 */
export const PasswordFill30Icon = createIcon('PasswordFill30Icon', 30, 30, 'M7.5 10.5V13H7.25A1.75 1.75 0 0 0 5.5 14.75V25.25A1.75 1.75 0 0 0 7.25 27H22.75A1.75 1.75 0 0 0 24.5 25.25V14.75A1.75 1.75 0 0 0 22.75 13H22.5V10.5A7.5 7.5 0 0 0 7.5 10.5ZM21.5 13V10.5A6.5 6.5 0 0 0 8.5 10.5V13H10V10.5A5 5 0 0 1 20 10.5V13H21.5ZM19 13V10.5A4 4 0 0 0 11 10.5V13H19ZM15 16.5A2 2 0 0 0 14 20.23V22.5A1 1 0 0 0 16 22.5V20.23A2 2 0 0 0 15 16.5Z');
