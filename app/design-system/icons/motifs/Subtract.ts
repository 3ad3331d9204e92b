// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Six minus-in-a-circle icons share this module, and the pure marks let a bundler drop the ones
 * nobody imports. The single-icon files export the same names with a slimmer, shorter bar: 1.5
 * units tall here at size 18, one unit there, so the import path decides which drawing appears.
 */
export const SubtractFill18Icon = /* @__PURE__ */ createIcon('SubtractFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM5.25 8.25A.75 .75 0 0 0 5.25 9.75H12.75A.75 .75 0 0 0 12.75 8.25H5.25Z');
/**
 * The bar runs from y 11.13 to 12.88, 1.75 tall; its end radii, .88 and .87, both approximate half
 * of that.
 */
export const SubtractFill24Icon = /* @__PURE__ */ createIcon('SubtractFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM7.5 11.13A.88 .88 0 0 0 7.5 12.88H16.5A.87 .87 0 0 0 16.5 11.13H7.5Z');
export const SubtractFill30Icon = /* @__PURE__ */ createIcon('SubtractFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9 14A1 1 0 0 0 9 16H21A1 1 0 0 0 21 14H9Z');
export const SubtractOutline18Icon = /* @__PURE__ */ createIcon('SubtractOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5.25 8.5A.5 .5 0 0 0 5.25 9.5H12.75A.5 .5 0 0 0 12.75 8.5H5.25Z');
export const SubtractOutline24Icon = /* @__PURE__ */ createIcon('SubtractOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM7.5 11.5A.5 .5 0 0 0 7.5 12.5H16.5A.5 .5 0 0 0 16.5 11.5H7.5Z');
export const SubtractOutline30Icon = /* @__PURE__ */ createIcon('SubtractOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM9 14.5A.5 .5 0 0 0 9 15.5H21A.5 .5 0 0 0 21 14.5H9Z');
