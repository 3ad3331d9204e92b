// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a shield from x 2.5 to 15.5 with its point at y 17, plus a 1-unit tick with round tips as
 * second subpath.
 */
export const InsuranceFill18Icon = createIcon('InsuranceFill18Icon', 18, 18, 'M14.5 2.2C11.93 2.35 11.27 2.1 9 1C6.72 2.1 6.07 2.35 3.5 2.2Q3.04 2.15 2.79 2.36Q2.5 2.6 2.5 3.2V9C2.5 13 6.07 15.8 9 17C11.93 15.8 15.5 13 15.5 9V3.2Q15.5 2.6 15.21 2.36Q14.96 2.15 14.5 2.2ZM6.85 8.15L8.5 9.79L11.65 6.65A.5 .5 0 0 1 12.35 7.35L8.5 11.21L6.15 8.85A.5 .5 0 0 1 6.85 8.15Z');
