// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HamburgerFill18Icon = createIcon('HamburgerFill18Icon', 18, 18, 'M3.75 4H14.25A.75 .75 0 0 1 14.25 5.5H3.75A.75 .75 0 0 1 3.75 4ZM3.75 8.25H14.25A.75 .75 0 0 1 14.25 9.75H3.75A.75 .75 0 0 1 3.75 8.25ZM14.25 12.5H3.75A.75 .75 0 0 0 3.75 14H14.25A.75 .75 0 0 0 14.25 12.5Z');
