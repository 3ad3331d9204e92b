// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a shield from x 5 to 25 with its point at y 26.9, plus a 1-unit tick with round tips as
 * the second subpath.
 */
export const InsuranceFill30Icon = createIcon('InsuranceFill30Icon', 30, 30, 'M23.7 4.3C19.5 4.45 18.5 4.2 15 3C11.5 4.2 10.5 4.45 6.3 4.3Q5.69 4.25 5.37 4.53Q5 4.85 5 5.6V14.4C5 20.65 10.5 25.02 15 26.9C19.5 25.02 25 20.65 25 14.4V5.6Q25 4.85 24.63 4.53Q24.31 4.25 23.7 4.3ZM10.35 13.15L14 16.79L20.65 10.15A.5 .5 0 0 1 21.35 10.85L14 18.21L9.65 13.85A.5 .5 0 0 1 10.35 13.15Z');
