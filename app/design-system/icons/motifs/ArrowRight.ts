// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Defines the right arrow in six variants, each the mirror image of its namesake in ArrowLeft.ts:
 * x becomes the width minus x, and the arc sweep flags flip from 0 to 1. A change to one direction
 * therefore needs the same change in the other. The single-icon modules export these names too,
 * with other outlines.
 */
export const ArrowRightFill18Icon = /* @__PURE__ */ createIcon('ArrowRightFill18Icon', 18, 18, 'M14.78 8.47A.75 .75 0 0 1 14.78 9.53L11.53 12.78A.75 .75 0 0 1 10.47 11.72L12.44 9.75H3.25A.75 .75 0 0 1 3.25 8.25H12.44L10.47 6.28A.75 .75 0 0 1 11.53 5.22L14.78 8.47Z');
export const ArrowRightFill24Icon = /* @__PURE__ */ createIcon('ArrowRightFill24Icon', 24, 24, 'M15.21 6.29L20.21 11.29A1 1 0 0 1 20.21 12.71L15.21 17.71A1 1 0 0 1 13.79 16.29L17.09 13H4.5A1 1 0 0 1 4.5 11H17.09L13.79 7.71A1 1 0 0 1 15.21 6.29Z');
export const ArrowRightFill30Icon = /* @__PURE__ */ createIcon('ArrowRightFill30Icon', 30, 30, 'M19.01 7.39L25.91 14.29A1 1 0 0 1 25.91 15.71L19.01 22.61A1 1 0 0 1 17.59 21.19L22.79 16H4.9A1 1 0 0 1 4.9 14H22.79L17.59 8.81A1 1 0 0 1 19.01 7.39Z');
/**
 * Mirroring worked through: the left arrow's 6.65,5.15 becomes 18 - 6.65 = 11.35,5.15, and its tip
 * edge at x 3.15 moves to 14.85.
 */
export const ArrowRightOutline18Icon = /* @__PURE__ */ createIcon('ArrowRightOutline18Icon', 18, 18, 'M11.35 5.15L14.85 8.65A.5 .5 0 0 1 14.85 9.35L11.35 12.85A.5 .5 0 0 1 10.65 12.15L13.29 9.5H3A.5 .5 0 0 1 3 8.5H13.29L10.65 5.85A.5 .5 0 0 1 11.35 5.15Z');
export const ArrowRightOutline24Icon = /* @__PURE__ */ createIcon('ArrowRightOutline24Icon', 24, 24, 'M14.85 6.15L20.35 11.65A.5 .5 0 0 1 20.35 12.35L14.85 17.85A.5 .5 0 0 1 14.15 17.15L18.79 12.5H4A.5 .5 0 0 1 4 11.5H18.79L14.15 6.85A.5 .5 0 0 1 14.85 6.15Z');
export const ArrowRightOutline30Icon = /* @__PURE__ */ createIcon('ArrowRightOutline30Icon', 30, 30, 'M18.65 7.25L26.05 14.65A.5 .5 0 0 1 26.05 15.35L18.65 22.75A.5 .5 0 0 1 17.95 22.05L24.49 15.5H4.4A.5 .5 0 0 1 4.4 14.5H24.49L17.95 7.95A.5 .5 0 0 1 18.65 7.25Z');
