// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Head circles of radius 5.5 and 4.5 end at y 13.5, leaving 1.5 units above the shoulders at y 15.
 * The body is mirrored about x 15.
 */
export const PersonFill30Icon = createIcon('PersonFill30Icon', 30, 30, 'M9.5 8A5.5 5.5 0 0 1 20.5 8A5.5 5.5 0 0 1 9.5 8ZM10.5 8A4.5 4.5 0 0 1 19.5 8A4.5 4.5 0 0 1 10.5 8ZM22.1 17.01A3 3 0 0 0 19.27 15H10.73A3 3 0 0 0 7.9 17.01L5.77 23.07A1.1 1.1 0 0 0 6.7 24.53L8.5 24.7V25.86A.5 .5 0 0 0 8.94 26.35L13.17 26.87A15 15 0 0 0 16.83 26.87L21.06 26.35A.5 .5 0 0 0 21.5 25.86V24.7L23.3 24.53A1.1 1.1 0 0 0 24.23 23.07L22.1 17.01Z');
