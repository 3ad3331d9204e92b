// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Defines the left arrow in six variants within one module, each a single closed contour of head
 * and shaft. The PURE marks let a bundler drop the calls whose exports go unused. The single-icon
 * modules beside it export the same names with slightly different outlines, so the import path
 * decides which drawing a caller gets.
 */
export const ArrowLeftFill18Icon = /* @__PURE__ */ createIcon('ArrowLeftFill18Icon', 18, 18, 'M3.22 8.47A.75 .75 0 0 0 3.22 9.53L6.47 12.78A.75 .75 0 0 0 7.53 11.72L5.56 9.75H14.75A.75 .75 0 0 0 14.75 8.25H5.56L7.53 6.28A.75 .75 0 0 0 6.47 5.22L3.22 8.47Z');
export const ArrowLeftFill24Icon = /* @__PURE__ */ createIcon('ArrowLeftFill24Icon', 24, 24, 'M8.79 6.29L3.79 11.29A1 1 0 0 0 3.79 12.71L8.79 17.71A1 1 0 0 0 10.21 16.29L6.91 13H19.5A1 1 0 0 0 19.5 11H6.91L10.21 7.71A1 1 0 0 0 8.79 6.29Z');
export const ArrowLeftFill30Icon = /* @__PURE__ */ createIcon('ArrowLeftFill30Icon', 30, 30, 'M10.99 7.39L4.09 14.29A1 1 0 0 0 4.09 15.71L10.99 22.61A1 1 0 0 0 12.41 21.19L7.21 16H25.1A1 1 0 0 0 25.1 14H7.21L12.41 8.81A1 1 0 0 0 10.99 7.39Z');
/**
 * The tip is rounded by a 0.5 arc from 3.15,8.65 to 3.15,9.35; the shaft is one unit thick, y 8.5
 * to 9.5.
 */
export const ArrowLeftOutline18Icon = /* @__PURE__ */ createIcon('ArrowLeftOutline18Icon', 18, 18, 'M6.65 5.15L3.15 8.65A.5 .5 0 0 0 3.15 9.35L6.65 12.85A.5 .5 0 0 0 7.35 12.15L4.71 9.5H15A.5 .5 0 0 0 15 8.5H4.71L7.35 5.85A.5 .5 0 0 0 6.65 5.15Z');
export const ArrowLeftOutline24Icon = /* @__PURE__ */ createIcon('ArrowLeftOutline24Icon', 24, 24, 'M9.15 6.15L3.65 11.65A.5 .5 0 0 0 3.65 12.35L9.15 17.85A.5 .5 0 0 0 9.85 17.15L5.21 12.5H20A.5 .5 0 0 0 20 11.5H5.21L9.85 6.85A.5 .5 0 0 0 9.15 6.15Z');
export const ArrowLeftOutline30Icon = /* @__PURE__ */ createIcon('ArrowLeftOutline30Icon', 30, 30, 'M11.35 7.25L3.95 14.65A.5 .5 0 0 0 3.95 15.35L11.35 22.75A.5 .5 0 0 0 12.05 22.05L5.51 15.5H25.6A.5 .5 0 0 0 25.6 14.5H5.51L12.05 7.95A.5 .5 0 0 0 11.35 7.25Z');
