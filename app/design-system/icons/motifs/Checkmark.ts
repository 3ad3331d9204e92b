// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the tick motif in two weights and three sizes within one module. The PURE marks let a
 * bundler drop whichever icons go unused, although each one is made by a call at load time.
 * Per-icon modules beside this one export the same names with different path data, so the import
 * path decides which drawing appears.
 */
export const CheckmarkFill18Icon = /* @__PURE__ */ createIcon('CheckmarkFill18Icon', 18, 18, 'M7.41 11.72L4.69 8.87A.75 .75 0 0 0 3.61 9.9L6.9 13.37A.75 .75 0 0 0 8.02 13.33L14.43 5.63A.75 .75 0 0 0 13.27 4.67L7.41 11.72Z');
export const CheckmarkFill24Icon = /* @__PURE__ */ createIcon('CheckmarkFill24Icon', 24, 24, 'M9.45 17.44L4.84 12.11A.88 .88 0 0 0 3.51 13.26L8.83 19.4A.88 .88 0 0 0 10.19 19.35L20.52 5.7A.88 .88 0 0 0 19.13 4.65L9.45 17.44Z');
export const CheckmarkFill30Icon = /* @__PURE__ */ createIcon('CheckmarkFill30Icon', 30, 30, 'M11.52 22.13L5.05 14.76A1 1 0 0 0 3.55 16.08L10.82 24.36A1 1 0 0 0 12.37 24.31L26.49 5.91A1 1 0 0 0 24.91 4.69L11.52 22.13Z');
/**
 * The outline weight keeps its end caps at radius .5 in all three sizes, while the fill caps grow
 * from .75 to .88 to 1.
 */
export const CheckmarkOutline18Icon = /* @__PURE__ */ createIcon('CheckmarkOutline18Icon', 18, 18, 'M7.34 12.34L4.26 9.07A.5 .5 0 0 0 3.54 9.75L7 13.44A.5 .5 0 0 0 7.75 13.42L14.49 5.22A.5 .5 0 0 0 13.71 4.58L7.34 12.34Z');
export const CheckmarkOutline24Icon = /* @__PURE__ */ createIcon('CheckmarkOutline24Icon', 24, 24, 'M9.35 18.4L4.18 12.39A.5 .5 0 0 0 3.42 13.05L9 19.53A.5 .5 0 0 0 9.78 19.5L20.6 5.1A.5 .5 0 0 0 19.8 4.5L9.35 18.4Z');
export const CheckmarkOutline30Icon = /* @__PURE__ */ createIcon('CheckmarkOutline30Icon', 30, 30, 'M11.39 23.41L4.18 15.14A.5 .5 0 0 0 3.42 15.8L11.04 24.53A.5 .5 0 0 0 11.81 24.5L26.6 5.1A.5 .5 0 0 0 25.8 4.5L11.39 23.41Z');
