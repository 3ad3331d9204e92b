// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds the down chevron in three sizes within one module. The PURE marks tell a bundler that an
 * unused call may be dropped, so importing one size need not keep the other two.
 */
export const DropdownDownFill18Icon = /* @__PURE__ */ createIcon('DropdownDownFill18Icon', 18, 18, 'M9 10.2L5.55 6.48A.75 .75 0 0 0 4.45 7.51L8.45 11.82A.75 .75 0 0 0 9.55 11.82L13.55 7.51A.75 .75 0 0 0 12.45 6.48L9 10.2Z');
export const DropdownDownFill24Icon = /* @__PURE__ */ createIcon('DropdownDownFill24Icon', 24, 24, 'M12 13.94L6.73 8.31A1 1 0 0 0 5.27 9.68L11.27 16.09A1 1 0 0 0 12.73 16.09L18.73 9.68A1 1 0 0 0 17.27 8.31L12 13.94Z');
export const DropdownDownFill30Icon = /* @__PURE__ */ createIcon('DropdownDownFill30Icon', 30, 30, 'M15 18.42L7.1 9.98A1.5 1.5 0 0 0 4.9 12.02L13.9 21.64A1.5 1.5 0 0 0 16.1 21.64L25.1 12.02A1.5 1.5 0 0 0 22.9 9.98L15 18.42Z');
