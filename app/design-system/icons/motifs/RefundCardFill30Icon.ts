// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The card spans x 8 to 22 and y 10 to 20, so its corners lie about 8.6 from the centre, inside
 * the arrow's inner radius of 10.
 */
export const RefundCardFill30Icon = createIcon('RefundCardFill30Icon', 30, 30, 'M11.72 8.22H6.22V2.72A1 1 0 0 1 8.22 2.72V5.09A11.83 11.83 0 0 1 10.86 3.74A12 12 0 0 1 22.68 24.22A12 12 0 0 1 3 15A1 1 0 0 1 5 15A10 10 0 0 0 24.89 16.47A10 10 0 0 0 11.55 5.62A10.21 10.21 0 0 0 10.21 6.22H11.72A1 1 0 0 1 11.72 8.22ZM8 11.75A1.75 1.75 0 0 1 9.75 10H20.25A1.75 1.75 0 0 1 22 11.75V15H8V11.75ZM8 16H22V18.25A1.75 1.75 0 0 1 20.25 20H9.75A1.75 1.75 0 0 1 8 18.25V16Z');
