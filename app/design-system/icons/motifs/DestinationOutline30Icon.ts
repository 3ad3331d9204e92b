// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a 30-unit map pin with a 1-unit line, from nested teardrops of arc radius 10.5 and 9.5 and
 * a ring of radius 6 and 5 around (15, 12).
 */
export const DestinationOutline30Icon = createIcon('DestinationOutline30Icon', 30, 30, 'M4.5 12.5A10.5 10.5 0 0 1 25.5 12.5C25.5 18.27 20.15 24.95 15 28.63C9.85 24.95 4.5 18.27 4.5 12.5ZM6.35 16.58Q5.5 14.4 5.5 12.5A9.5 9.5 0 0 1 24.5 12.5Q24.5 14.4 23.65 16.58Q22.85 18.64 21.36 20.78Q19.95 22.8 18.1 24.67Q16.6 26.18 15 27.39Q13.4 26.18 11.9 24.67Q10.05 22.8 8.64 20.78Q7.15 18.64 6.35 16.58ZM9 12A6 6 0 0 1 21 12A6 6 0 0 1 9 12ZM10 12A5 5 0 0 1 20 12A5 5 0 0 1 10 12Z');
