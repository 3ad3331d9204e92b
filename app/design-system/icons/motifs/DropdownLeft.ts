// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the left chevron in three sizes. The one-icon modules export the same names with other
 * paths: there the tip is a sharp corner, here an arc rounds it, so the import path decides the
 * shape.
 */
export const DropdownLeftFill18Icon = /* @__PURE__ */ createIcon('DropdownLeftFill18Icon', 18, 18, 'M7.8 9L11.52 5.55A.75 .75 0 0 0 10.49 4.45L6.18 8.45A.75 .75 0 0 0 6.18 9.55L10.49 13.55A.75 .75 0 0 0 11.52 12.45L7.8 9Z');
export const DropdownLeftFill24Icon = /* @__PURE__ */ createIcon('DropdownLeftFill24Icon', 24, 24, 'M9.56 12.5L15.19 7.23A1 1 0 0 0 13.82 5.77L7.41 11.77A1 1 0 0 0 7.41 13.23L13.82 19.23A1 1 0 0 0 15.19 17.77L9.56 12.5Z');
export const DropdownLeftFill30Icon = /* @__PURE__ */ createIcon('DropdownLeftFill30Icon', 30, 30, 'M11.58 15L20.02 7.1A1.5 1.5 0 0 0 17.98 4.9L8.36 13.9A1.5 1.5 0 0 0 8.36 16.1L17.98 25.1A1.5 1.5 0 0 0 20.02 22.9L11.58 15Z');
