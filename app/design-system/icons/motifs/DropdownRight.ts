// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the right chevron in three sizes, each the left one mirrored across the canvas: at 18
 * units the inner corner at x 7.8 becomes 18 - 7.8 = 10.2. Editing one direction alone breaks that
 * match.
 */
export const DropdownRightFill18Icon = /* @__PURE__ */ createIcon('DropdownRightFill18Icon', 18, 18, 'M10.2 9L6.48 12.45A.75 .75 0 0 0 7.51 13.55L11.82 9.55A.75 .75 0 0 0 11.82 8.45L7.51 4.45A.75 .75 0 0 0 6.48 5.55L10.2 9Z');
export const DropdownRightFill24Icon = /* @__PURE__ */ createIcon('DropdownRightFill24Icon', 24, 24, 'M14.44 12.5L8.81 17.77A1 1 0 0 0 10.18 19.23L16.59 13.23A1 1 0 0 0 16.59 11.77L10.18 5.77A1 1 0 0 0 8.81 7.23L14.44 12.5Z');
export const DropdownRightFill30Icon = /* @__PURE__ */ createIcon('DropdownRightFill30Icon', 30, 30, 'M18.42 15L9.98 22.9A1.5 1.5 0 0 0 12.02 25.1L21.64 16.1A1.5 1.5 0 0 0 21.64 13.9L12.02 4.9A1.5 1.5 0 0 0 9.98 7.1L18.42 15Z');
