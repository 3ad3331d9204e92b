// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Gathers six menu icons, fill and outline at 18, 24 and 30 units, each made of three round-ended
 * bars. The single-icon files export the same names, and their fill paths differ slightly, so the
 * import path decides which drawing appears. The PURE marks let a bundler drop the calls whose
 * result is unused.
 */
export const HamburgerFill18Icon = /* @__PURE__ */ createIcon('HamburgerFill18Icon', 18, 18, 'M3.75 4H14.25A.75 .75 0 0 1 14.25 5.5H3.75A.75 .75 0 0 1 3.75 4ZM3.75 8.25H14.25A.75 .75 0 0 1 14.25 9.75H3.75A.75 .75 0 0 1 3.75 8.25ZM14.25 12.5H3.75A.75 .75 0 0 0 3.75 14H14.25A.75 .75 0 0 0 14.25 12.5Z');
export const HamburgerFill24Icon = /* @__PURE__ */ createIcon('HamburgerFill24Icon', 24, 24, 'M4.88 5.5H19.13A.88 .88 0 0 1 19.13 7.25H4.88A.88 .88 0 0 1 4.88 5.5ZM4.88 11.13H19.13A.88 .88 0 0 1 19.13 12.88H4.88A.88 .88 0 0 1 4.88 11.13ZM19.13 16.75H4.88A.88 .88 0 0 0 4.88 18.5H19.13A.88 .88 0 0 0 19.13 16.75Z');
export const HamburgerFill30Icon = /* @__PURE__ */ createIcon('HamburgerFill30Icon', 30, 30, 'M6 7H24A1 1 0 0 1 24 9H6A1 1 0 0 1 6 7ZM6 14H24A1 1 0 0 1 24 16H6A1 1 0 0 1 6 14ZM24 21H6A1 1 0 0 0 6 23H24A1 1 0 0 0 24 21Z');
/**
 * Outline bars stay 1 unit thick at each size, while fill bars grow from 1.5 to 1.75 to 2. Rows
 * here are 4.5 units apart, against 4.25 in the fill drawing.
 */
export const HamburgerOutline18Icon = /* @__PURE__ */ createIcon('HamburgerOutline18Icon', 18, 18, 'M3.5 4H14.5A.5 .5 0 0 1 14.5 5H3.5A.5 .5 0 0 1 3.5 4ZM3.5 8.5H14.5A.5 .5 0 0 1 14.5 9.5H3.5A.5 .5 0 0 1 3.5 8.5ZM14.5 13H3.5A.5 .5 0 0 0 3.5 14H14.5A.5 .5 0 0 0 14.5 13Z');
export const HamburgerOutline24Icon = /* @__PURE__ */ createIcon('HamburgerOutline24Icon', 24, 24, 'M4.5 5.5H19.5A.5 .5 0 0 1 19.5 6.5H4.5A.5 .5 0 0 1 4.5 5.5ZM4.5 11.5H19.5A.5 .5 0 0 1 19.5 12.5H4.5A.5 .5 0 0 1 4.5 11.5ZM19.5 17.5H4.5A.5 .5 0 0 0 4.5 18.5H19.5A.5 .5 0 0 0 19.5 17.5Z');
export const HamburgerOutline30Icon = /* @__PURE__ */ createIcon('HamburgerOutline30Icon', 30, 30, 'M5.5 7H24.5A.5 .5 0 0 1 24.5 8H5.5A.5 .5 0 0 1 5.5 7ZM5.5 14.5H24.5A.5 .5 0 0 1 24.5 15.5H5.5A.5 .5 0 0 1 5.5 14.5ZM24.5 22H5.5A.5 .5 0 0 0 5.5 23H24.5A.5 .5 0 0 0 24.5 22Z');
