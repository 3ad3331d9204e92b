// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two outward corner arrows with 2-unit lines, mirrored through (15, 15): a point (x, y)
 * pairs with (30 - x, 30 - y).
 */
export const ExpandFill30Icon = createIcon('ExpandFill30Icon', 30, 30, 'M17.71 13.71L24.5 6.91V12A1 1 0 0 0 26.5 12V4.5A1 1 0 0 0 25.5 3.5H18A1 1 0 0 0 18 5.5H23.09L16.29 12.29A1 1 0 0 0 17.71 13.71ZM12.29 16.29L5.5 23.09V18A1 1 0 0 0 3.5 18V25.5A1 1 0 0 0 4.5 26.5H12A1 1 0 0 0 12 24.5H6.91L13.71 17.71A1 1 0 0 0 12.29 16.29Z');
