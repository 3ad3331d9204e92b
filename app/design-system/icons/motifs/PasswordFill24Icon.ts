// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Solid padlock whose shackle arcs, radii 6, 5, 4 and 3 about (12, 8), make two one-unit bands
 * separated by a one-unit gap.
 */
export const PasswordFill24Icon = createIcon('PasswordFill24Icon', 24, 24, 'M6 8V10H5.5A1.5 1.5 0 0 0 4 11.5V20.5A1.5 1.5 0 0 0 5.5 22H18.5A1.5 1.5 0 0 0 20 20.5V11.5A1.5 1.5 0 0 0 18.5 10H18V8A6 6 0 0 0 6 8ZM17 10V8A5 5 0 0 0 7 8V10H8V8A4 4 0 0 1 16 8V10H17ZM15 10V8A3 3 0 0 0 9 8V10H15ZM12 13.5A1.5 1.5 0 0 0 11.5 16.41V18A.5 .5 0 0 0 12.5 18V16.41A1.5 1.5 0 0 0 12 13.5Z');
