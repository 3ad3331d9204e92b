// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two hollow sheets at the same positions as the 24-unit fill version. Outer corners of
 * radius 1.5 against inner ones of .5 keep the walls one unit thick, and a small triangle opens
 * the front sheet's folded corner.
 */
export const CopyOutline24Icon = createIcon('CopyOutline24Icon', 24, 24, 'M7.84 3.5A1.5 1.5 0 0 1 9.34 2H15.64A.5 .5 0 0 1 15.99 2.14L19.85 5.85A.5 .5 0 0 1 20 6.21V16.1A1.5 1.5 0 0 1 18.5 17.6H16.16V20.5A1.5 1.5 0 0 1 14.66 22H5.5A1.5 1.5 0 0 1 4 20.5V7.9A1.5 1.5 0 0 1 5.5 6.4H7.84V3.5ZM18.5 16.6H16.16V10.91A.5 .5 0 0 0 15.9 9.98H15.72L12.5 6.88V6.68A.5 .5 0 0 0 11.59 6.4H8.84V3.5A.5 .5 0 0 1 9.34 3H15.44L19 6.43V16.1A.5 .5 0 0 1 18.5 16.6ZM11.5 7.4H5.5A.5 .5 0 0 0 5 7.9V20.5A.5 .5 0 0 0 5.5 21H14.66A.5 .5 0 0 0 15.16 20.5V10.98H12A.5 .5 0 0 1 11.5 10.48V7.4ZM14.28 9.98L12.5 8.27V9.98H14.28Z');
