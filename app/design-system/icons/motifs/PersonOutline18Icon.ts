// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The body's inner contour is the outer one drawn one unit smaller: shoulder radius 2 becomes 1,
 * lower corners 1.1 become .1, and the hem arc 15 becomes 14. Change both contours together to
 * keep the line even.
 */
export const PersonOutline18Icon = createIcon('PersonOutline18Icon', 18, 18, 'M5.5 4.5A3.5 3.5 0 0 1 12.5 4.5A3.5 3.5 0 0 1 5.5 4.5ZM6.5 4.5A2.5 2.5 0 0 1 11.5 4.5A2.5 2.5 0 0 1 6.5 4.5ZM12.13 9A2 2 0 0 1 14.04 10.41L15.38 14.71A1.1 1.1 0 0 1 14.52 16.12L11.63 16.63A15 15 0 0 1 6.37 16.63L3.48 16.12A1.1 1.1 0 0 1 2.62 14.71L3.96 10.41A2 2 0 0 1 5.87 9H12.13ZM5.28 10.19A1 1 0 0 1 5.87 10H12.13A1 1 0 0 1 13.08 10.7L14.42 15.01A.1 .1 0 0 1 14.35 15.13L11.45 15.65A14 14 0 0 1 6.55 15.65L3.65 15.13A.1 .1 0 0 1 3.58 15.01L4.92 10.7A1 1 0 0 1 5.28 10.19Z');
