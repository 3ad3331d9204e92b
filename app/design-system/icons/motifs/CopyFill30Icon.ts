// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a solid front sheet with a strip of the rear sheet showing past it. The gap is 2 units at
 * the right, x 20.2 to 22.2, and 1.92 at the top.
 */
export const CopyFill30Icon = createIcon('CopyFill30Icon', 30, 30, 'M9.8 4.88A1.87 1.87 0 0 1 11.68 3H19.56A.62 .62 0 0 1 19.98 3.17L24.8 7.61A.63 .63 0 0 1 25 8.07V19.84A1.87 1.87 0 0 1 23.13 21.72H22.2V11.64L17 6.36H9.8V4.88ZM6.88 8.28A1.88 1.88 0 0 0 5 10.15V25.13A1.87 1.87 0 0 0 6.88 27H18.33A1.87 1.87 0 0 0 20.2 25.13V13.35A.62 .62 0 0 0 20 12.89L15.18 8.45A.62 .62 0 0 0 14.76 8.28H6.88Z');
