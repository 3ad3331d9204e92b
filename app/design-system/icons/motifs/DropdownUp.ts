// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the up chevron in three sizes, each the down one flipped: at 24 units the inner corner at
 * y 13.94 becomes 24 - 13.94 = 10.06. The arc radius grows with size: .75, 1, then 1.5.
 */
export const DropdownUpFill18Icon = /* @__PURE__ */ createIcon('DropdownUpFill18Icon', 18, 18, 'M9 7.8L12.45 11.52A.75 .75 0 0 0 13.55 10.49L9.55 6.18A.75 .75 0 0 0 8.45 6.18L4.45 10.49A.75 .75 0 0 0 5.55 11.52L9 7.8Z');
export const DropdownUpFill24Icon = /* @__PURE__ */ createIcon('DropdownUpFill24Icon', 24, 24, 'M12 10.06L17.27 15.69A1 1 0 0 0 18.73 14.32L12.73 7.91A1 1 0 0 0 11.27 7.91L5.27 14.32A1 1 0 0 0 6.73 15.69L12 10.06Z');
export const DropdownUpFill30Icon = /* @__PURE__ */ createIcon('DropdownUpFill30Icon', 30, 30, 'M15 11.58L22.9 20.02A1.5 1.5 0 0 0 25.1 17.98L16.1 8.36A1.5 1.5 0 0 0 13.9 8.36L4.9 17.98A1.5 1.5 0 0 0 7.1 20.02L15 11.58Z');
