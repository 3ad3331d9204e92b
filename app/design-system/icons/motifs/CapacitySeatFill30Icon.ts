// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a seated person. The gap between sitter and seat runs from y 18.5 to 21 and ends at x
 * 18.1, where the contour joins the two into one shape.
 */
export const CapacitySeatFill30Icon = createIcon('CapacitySeatFill30Icon', 30, 30, 'M10 3A2.5 2.5 0 0 0 10 8A2.5 2.5 0 0 0 10 3ZM6 5.5V9.91L10.04 21H18.1V18.52L18.09 18.5H11.01A1.75 1.75 0 0 1 9.36 17.35L7.09 11.1A1.75 1.75 0 0 1 10.38 9.9L12.23 15H19.3A1.75 1.75 0 0 1 20.94 16.13L24.64 25.88A1.75 1.75 0 0 1 24.68 26H20.94L19.09 21.13A.96 .96 0 0 1 18.81 21.71A1 1 0 0 1 18.1 22H14V25H17A.5 .5 0 0 1 17 26H10A.5 .5 0 0 1 10 25H13V22H9.69A.5 .5 0 0 1 9.22 21.67L5.03 10.17A.5 .5 0 0 1 5 10V5.5A.5 .5 0 0 1 6 5.5Z');
