// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 42-unit map pin whose line stays 1 unit wide despite the larger canvas: arcs of radius
 * 14.5 and 13.5 outside, and 8.5 and 7.5 around (21, 16).
 */
export const DestinationOutline42Icon = createIcon('DestinationOutline42Icon', 42, 42, 'M6.5 17.5A14.5 14.5 0 0 1 35.5 17.5C35.5 25.48 28.1 34.54 21 39.62C13.9 34.54 6.5 25.48 6.5 17.5ZM8.7 23.24Q7.5 20.19 7.5 17.5A13.5 13.5 0 0 1 34.5 17.5Q34.5 20.19 33.3 23.24Q32.18 26.1 30.1 29.07Q28.14 31.86 25.56 34.44Q23.36 36.63 21 38.38Q18.64 36.63 16.44 34.44Q13.86 31.86 11.9 29.07Q9.82 26.1 8.7 23.24ZM12.5 16A8.5 8.5 0 0 1 29.5 16A8.5 8.5 0 0 1 12.5 16ZM13.5 16A7.5 7.5 0 0 1 28.5 16A7.5 7.5 0 0 1 13.5 16Z');
