// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the clock icon, filled and outlined, at 18, 24 and 30 units from one module. The PURE
 * mark on each call lets a bundler drop icons that nobody imports, as it could otherwise not rule
 * out side effects. The single-icon modules export the same names with other hand shapes at 18 and
 * 24, so the import path decides which drawing appears.
 */
export const TimeFill18Icon = /* @__PURE__ */ createIcon('TimeFill18Icon', 18, 18, 'M9 2A7 7 0 0 0 9 16A7 7 0 0 0 9 2ZM9.5 5.36V8.99L11.62 10.4A.5 .5 0 0 1 11.06 11.24L8.72 9.68A.5 .5 0 0 1 8.5 9.26V5.36A.5 .5 0 0 1 9.5 5.36Z');
export const TimeFill24Icon = /* @__PURE__ */ createIcon('TimeFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12.5 7.24V12.07L15.34 13.96A.5 .5 0 0 1 14.78 14.8L11.72 12.76A.5 .5 0 0 1 11.5 12.34V7.24A.5 .5 0 0 1 12.5 7.24Z');
export const TimeFill30Icon = /* @__PURE__ */ createIcon('TimeFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15.5 8.56V15.19L19.42 17.8A.5 .5 0 0 1 18.86 18.64L14.72 15.88A.5 .5 0 0 1 14.5 15.46V8.56A.5 .5 0 0 1 15.5 8.56Z');
/**
 * Radius 7 less radius 6 leaves a one-unit ring, and the hands inside it are filled again under
 * even-odd.
 */
export const TimeOutline18Icon = /* @__PURE__ */ createIcon('TimeOutline18Icon', 18, 18, 'M2 9A7 7 0 0 1 16 9A7 7 0 0 1 2 9ZM3.42 11.21A6 6 0 0 1 14.58 6.79A6 6 0 0 1 3.42 11.21ZM9.5 5.36V8.99L11.62 10.4A.5 .5 0 0 1 11.06 11.24L8.72 9.68A.5 .5 0 0 1 8.5 9.26V5.36A.5 .5 0 0 1 9.5 5.36Z');
export const TimeOutline24Icon = /* @__PURE__ */ createIcon('TimeOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4.56 14.95A8 8 0 0 1 19.44 9.05A8 8 0 0 1 4.56 14.95ZM12.5 7.24V12.07L15.34 13.96A.5 .5 0 0 1 14.78 14.8L11.72 12.76A.5 .5 0 0 1 11.5 12.34V7.24A.5 .5 0 0 1 12.5 7.24Z');
export const TimeOutline30Icon = /* @__PURE__ */ createIcon('TimeOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4.77 19.05A11 11 0 0 1 25.23 10.95A11 11 0 0 1 4.77 19.05ZM15.5 8.56V15.19L19.42 17.8A.5 .5 0 0 1 18.86 18.64L14.72 15.88A.5 .5 0 0 1 14.5 15.46V8.56A.5 .5 0 0 1 15.5 8.56Z');
