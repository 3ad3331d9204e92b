// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two opposed arrows; an edit to one needs the half-turned edit in the other, such as 3.59,9
 * to 26.41,21.
 */
export const ChangeDirectionFill30Icon = createIcon('ChangeDirectionFill30Icon', 30, 30, 'M8.79 14.21L4.29 9.71L3.59 9L4.29 8.29L8.79 3.79A1 1 0 0 1 10.21 5.21L7.41 8H25A1 1 0 0 1 25 10H7.41L10.21 12.79A1 1 0 0 1 8.79 14.21ZM21.21 15.79L25.71 20.29L26.41 21L25.71 21.71L21.21 26.21A1 1 0 0 1 19.79 24.79L22.59 22H5A1 1 0 0 1 5 20H22.59L19.79 17.21A1 1 0 0 1 21.21 15.79Z');
